/*
 * Asks for a face analysis of each picture the base class's loop hands over, and makes face data
 * of the answer.
 */
using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>Follows the child's face.</summary>
public sealed class PlavoCamFaceRecognizer(LiveCameraManager.LiveCameraManager camera, float updateSeconds = 1 / 30f)
    : ImageRecognizer<ImageAnalysisData, PlavoImageAnalysisData>(camera, updateSeconds)
{
    protected override Observable<ImageAnalysisData> Ask(Texture picture) => APIManager.Instance.AnalysisForFaceImage(picture);

    /// <summary>
    /// The points stay in pixels of the smaller picture; GetWorldPos divides by the scale.
    /// </summary>
    protected override PlavoImageAnalysisData? Read(ImageAnalysisData answer, float scale) => PlavoImageAnalysisData.Read(answer, scale);
}
