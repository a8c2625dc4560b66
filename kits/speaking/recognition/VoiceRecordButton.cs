using static Tovana.Modules.VoiceRecognition.VoiceRecognizer;

namespace Tovana.Modules.VoiceRecognition;

/// <summary>The microphone that a child taps to speak. Its figure shows how the recording goes; what a tap does is up to the lecture.</summary>
public sealed class VoiceRecordButton : Component
{
    private const float Size = 220;

    public enum EAnimationState
    {
        Idle,
        Waiting,
        Listening,
        Processing,
        Off,
    }

    /// <summary>What is touched.</summary>
    public PointerClickTrigger button = null!;

    /// <summary>What it shows, standing on a node of its own.</summary>
    public Node buttonSpineObject = null!;

    /// <summary>How it looks while nobody may listen.</summary>
    public Color buttonDisableColor = new(0.62f, 0.62f, 0.66f);

    /// <summary>Names of the figure's animations.</summary>
    public string mic = "mic", micToWaiting = "micToWaiting", waiting = "waiting", listening = "listening", processing = "processing", error = "error", completeToMic = "completeToMic";

    private SpineController? _spine;

    public EAnimationState CurrentAnimationState { get; private set; }

    public SpineController ButtonSpine => _spine ??= SpineController.Create(buttonSpineObject) ?? throw new InvalidOperationException($"\"{buttonSpineObject.Name}\" has no figure.");

    public Observable<PointerEvent> OnClickAsObservable => button.Events;

    public static VoiceRecordButton Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("record button", parent) { LocalPosition = new(at, 0) };
        var figure = node.Figure(Things.RecordButtonFigure, new(0, -Size / 2), order: order);
        node.Area(new(Size));
        return node.Add<VoiceRecordButton>(own => (own.button, own.buttonSpineObject) = (node.Add<PointerClickTrigger>(), figure.Node));
    }

    /// <summary>Whether the microphone itself shows, and no recording.</summary>
    public static bool IsMicShape(EAnimationState state) => state is EAnimationState.Idle or EAnimationState.Off;

    /// <summary>Shows whether somebody may listen. A tap arrives all the same, and can ask for the permission.</summary>
    public void SetInteractable(bool interactable)
    {
        ((IColored)ButtonSpine.ISkeletonAnimation).Color = interactable ? Color.White : buttonDisableColor;
        Play(mic, EAnimationState.Idle);
    }

    /// <summary>Brings the microphone back. The lecture goes on at the end of what this plays.</summary>
    public TrackEntry PlayIdleAnimation() => Play(IsMicShape(CurrentAnimationState) ? mic : completeToMic, EAnimationState.Idle);

    /// <summary>Follows a recording.</summary>
    public void OnRecordStateChange(VoiceRecognitionData data)
    {
        switch (data.recordState, CurrentAnimationState)
        {
            case (ERecordState.Recording, EAnimationState.Idle):
                Play(micToWaiting, EAnimationState.Waiting);
                Queue(waiting);
                break;
            case (ERecordState.Recording, EAnimationState.Waiting) when data.audioVolume >= 1:
                Play(listening, EAnimationState.Listening, loop: true);
                break;
            case (ERecordState.Complete, _):
                Queue(processing);
                CurrentAnimationState = EAnimationState.Processing;
                break;
            case (ERecordState.Error, _):
                Play(error, EAnimationState.Processing);
                Queue(processing);
                break;
            case (ERecordState.Cancel, _):
                Play(completeToMic, EAnimationState.Idle);
                break;
        }
    }

    private TrackEntry Play(string animation, EAnimationState state, bool loop = false)
    {
        CurrentAnimationState = state;
        return ButtonSpine.AnimationState.Set(0, animation, loop);
    }

    private void Queue(string animation) => ButtonSpine.AnimationState.Add(0, animation, loop: true);
}
