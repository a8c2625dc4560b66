namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Where lectures about people hand over a child's face. Nothing is kept, analysed or sent.</summary>
public sealed class FaceRecognitionDataCollector : Singleton<FaceRecognitionDataCollector>
{
    /// <summary>Nobody has to agree, since nothing is collected.</summary>
    public Task CheckCollectAgreeStatus(ParentConfirmViewController? confirmViewController) => Wait.NextFrame();

    /// <summary>Tells the lecture that all is well.</summary>
    public Task<bool> CollectAsync(Texture? camTexture, int stageIndex, string? stageTitle, string? label, int wrongCount, UiRect? rendererFrameRT) => Task.FromResult(true);
}
