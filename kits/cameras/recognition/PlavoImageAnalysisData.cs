using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>A face that was recognised. Its points can be placed over what the camera sees, whose middle is the origin.</summary>
/// <param name="Face">What the host has found in the smaller picture that it was sent.</param>
/// <param name="Scale">How much smaller that picture was.</param>
public sealed record PlavoImageAnalysisData(ImageAnalysisFaceData Face, float Scale)
{
    private const int JawStart = 0, JawEnd = 32;

    /// <summary>From ear to ear, in pixels of the camera.</summary>
    public float FaceWidth => Vector2.Distance(GetWorldPos(JawStart), GetWorldPos(JawEnd));

    /// <summary>How far the head leans, in degrees against the clock.</summary>
    public float Roll => -Face.eulerAngle!.z;

    /// <summary>Null when the answer holds no face.</summary>
    public static PlavoImageAnalysisData? Read(ImageAnalysisData answer, float scale) => answer.requested ? Read(answer.jsonResponseString, scale) : null;

    /// <summary>Looks for a face in any picture.</summary>
    public static PlavoImageAnalysisData? Find(Texture picture, float scale) => Read(FaceService.Read(picture), scale);

    private static PlavoImageAnalysisData? Read(string? answer, float scale) =>
        answer is { Length: > 0 } json && LooseJson.Read<ImageAnalysisFaceData>(json) is { eulerAngle: not null, imageBounds: not null, faceLandmarks.Count: > JawEnd } face
            ? new(face, scale)
            : null;

    /// <summary>Where one of the 98 points of the face is.</summary>
    public Vector2 GetWorldPos(int landmarkIndex)
    {
        var (point, bounds) = (Face.faceLandmarks![landmarkIndex], Face.imageBounds!);
        return new Vector2(point.x - (bounds.width / 2f), (bounds.height / 2f) - point.y) / Scale;
    }

    /// <summary>Whether the whole face lies in an area.</summary>
    public bool CheckContainsRect(Rect rect)
    {
        var points = Enumerable.Range(0, Face.faceLandmarks!.Count).Select(GetWorldPos).ToArray();
        return points.Min(static point => point.X) >= rect.Left && points.Max(static point => point.X) <= rect.Right
            && points.Min(static point => point.Y) >= rect.Bottom && points.Max(static point => point.Y) <= rect.Top;
    }
}
