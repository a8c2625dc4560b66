namespace Tovana.Common.Script.Manager.SocialLectureDataCollector;

/// <summary>Where lectures about people hand over a child's voice. Nothing is kept, analysed or sent.</summary>
public sealed class RecordedVoiceDataCollector : Singleton<RecordedVoiceDataCollector>
{
    /// <summary>Nobody has to agree, since nothing is collected.</summary>
    public Task CheckCollectAgreeStatus(ParentConfirmViewController? confirmViewController) => Wait.NextFrame();

    /// <summary>Tells the lecture that all is well.</summary>
    public Task<bool> CollectAsync(SoundClip? recordedAudioClip, int stageIndex, string? strStageScript) => Task.FromResult(true);
}
