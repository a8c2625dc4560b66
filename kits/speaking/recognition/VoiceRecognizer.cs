using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.VoiceRecognition;

/// <summary>Lets the host record what a child says, and tells how it goes. Which answer it was is judged by their checkers.</summary>
public sealed class VoiceRecognizer : Component
{
    public enum ERecordState
    {
        Recording,
        Complete,
        Cancel,
        Error,
    }

    public MonoAudioRecordPermissionChecker monoAudioRecordPermissionChecker = null!;

    /// <summary>All answers that may be given: the host chooses among them.</summary>
    public IReadOnlyList<StringMatchChecker> answers = [];

    private readonly Subject<VoiceRecognitionData> _states = new();
    private bool _isStarting;

    public bool IsRecording { get; private set; }

    public ICheckPermission AudioRecordPermissionChecker => monoAudioRecordPermissionChecker;

    public SceneEvent<VoiceRecognitionData> OnRecordStateChangedEvent { get; } = new();

    public Observable<VoiceRecognitionData> RecordStateChangedObservable => _states;

    /// <summary>Whether the app may listen, and no recording is about to begin.</summary>
    public bool CanStartRecord() => monoAudioRecordPermissionChecker.IsPermissionGranted && !_isStarting;

    /// <summary>Begins a new recording; false when nobody may listen.</summary>
    public async Task<bool> StartRecordAudio()
    {
        if (!CanStartRecord())
            return false;
        StopRecordAudio();
        _isStarting = true;
        var isAllowed = await APIManager.Instance.StartForRecordAudio(OnChangeRecordState, new([.. answers.Select(static answer => answer.ComparisonString)])).FirstAsync();
        _isStarting = false;
        if (!IsAlive)
            APIManager.Instance.StopForRecordAudio();
        return isAllowed && IsAlive;
    }

    /// <summary>Breaks off.</summary>
    public void StopRecordAudio()
    {
        if (!IsRecording)
            return;
        APIManager.Instance.StopForRecordAudio();
        IsRecording = false;
        Report(VoiceRecognitionData.CancelVoiceRecognitionData);
    }

    /// <summary>What the host tells.</summary>
    public void OnChangeRecordState(string recordStatusType, string? errorCode, int audioVolume, string? translatedString)
    {
        if (!IsAlive)
            return;
        IsRecording = recordStatusType == RecordStatusType.Recording;
        if (!IsRecording)
            APIManager.Instance.StopForRecordAudio();
        var state = recordStatusType switch
        {
            RecordStatusType.Recording => ERecordState.Recording,
            RecordStatusType.Complete => ERecordState.Complete,
            RecordStatusType.Cancel => ERecordState.Cancel,
            RecordStatusType.Error => ERecordState.Error,
            _ => throw new ArgumentOutOfRangeException(nameof(recordStatusType), recordStatusType, "No state of a recording."),
        };
        Report(new(state, errorCode ?? "", audioVolume, translatedString ?? ""));
    }

    protected override void OnDestroy()
    {
        StopRecordAudio();
        OnRecordStateChangedEvent.Clear();
        _states.Dispose();
    }

    private void Report(VoiceRecognitionData data)
    {
        OnRecordStateChangedEvent.Raise(data);
        _states.OnNext(data);
    }
}
