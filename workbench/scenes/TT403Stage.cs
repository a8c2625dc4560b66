/*
 * Supplies the mirror stage with what is special to faces. Follow creates the recognizer, lays a
 * drawing of the face over the mirror and returns the recognizer; Seen then puts its latest result
 * into words. Faces is set in Follow, so Seen can't be read before it.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT403Stage : MirrorStage<ImageAnalysisData, PlavoImageAnalysisData>
{
    private PlavoCamFaceRecognizer Faces { get; set; } = null!;

    protected override string Seen => Faces.ReactiveRecentImageAnalysisData.CurrentValue is { } face
        ? $"a face, {face.FaceWidth:0} wide; eyes {FaceRecognition_Define.GetEyesLength(face):0}, mouth {FaceRecognition_Define.GetMouthWidth(face):0}, open {FaceRecognition_Define.GetInsideMouthHeight(face):0}"
        : "no face";

    protected override ImageRecognizer<ImageAnalysisData, PlavoImageAnalysisData> Follow()
    {
        Faces = new(Mirror);
        var picture = Canvas.Box("Camera").Place(Corner.Middle, MirrorAt, Mirror.PictureSize / Mirror.displayImage.Sprite!.PixelsPerUnit);
        // The renderer takes text, so a face is written as JSON, and no face stays null.
        picture.Node.Add<FaceRecognitionDataRenderer>().Register(Faces.ReactiveRecentImageAnalysisData.Select(static face => face is null ? null : Json.Write(face.Face)));
        return Faces;
    }

    protected override string? TextOf(ImageAnalysisData answer) => answer.jsonResponseString;

    protected override void See(HostScript host, Func<string?>? next) => host.NextFace = next;
}
