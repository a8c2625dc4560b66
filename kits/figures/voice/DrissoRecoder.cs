/*
 * Runs a microphone button as a state machine. A tap leads after a short delay to StartRecord,
 * which hands the words of all reactions to the recording service; its reports come back through
 * OnChangeRecordStatus to OnRecordCallback, where each state has its own work. Understood words go
 * to RecordAction, which runs the first reaction that contains them and then returns to Ready.
 * Taps are held back by _isLocked, by a pending _delay and by the states Complete and Error.
 */
using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Wendo;

/// <summary>A microphone to tap. What the child says then is a command, if one of the reactions knows it.</summary>
public class DrissoRecoder : ClickableObject
{
    private const float BeforeRecording = 0.8f, ErrorSeconds = 5, Mix = 0.25f;
    private const string Waiting = "Waiting", Processing = "Processing", Intro = "intro_mic";

    private static readonly Color s_grey = new(0.5f, 0.5f, 0.5f);

    public IReadOnlyList<Reaction> reactions = [];

    /// <summary>The microphone's figure.</summary>
    public DrissoMonoSpineController spine = null!;

    /// <summary>Grey when the child has no microphone.</summary>
    public SpriteRenderer? micBackground;

    private ERecordState _last = ERecordState.Ready;
    private IDisposable? _delay;
    private string _understood = "";
    private bool _isLocked, _isLoud;

    public event Action? onClickRecordButton, onFail, onRecording, onCancel, onError, onReady;

    public ERecordState CurrentRecordState { get; private set; }

    public override bool CanClick(PointerEvent pointer) =>
        !_isLocked && _delay is null && CurrentRecordState is not (ERecordState.Complete or ERecordState.Error) && Interact.Above(Node) is null or { CanInteract: true } && base.CanClick(pointer);

    /// <summary>Ends the recording without a command.</summary>
    public void StopRecord()
    {
        // The service is stopped first, so that onReady and the closing animation come after the
        // microphone has been told to end.
        APIManager.Instance.StopForRecordAudio();
        OnRecordCallback(ERecordState.Ready, 0, "");
    }

    /// <summary>Does what belongs to a state; lectures report errors this way.</summary>
    public void OnRecordCallback(ERecordState type, int volume, string result)
    {
        // Kept because the next line overwrites _last; Recording and Cancel depend on what came
        // before.
        var before = _last;
        (CurrentRecordState, _last) = (type, type);
        switch (type)
        {
            case ERecordState.Ready:
                BeReady();
                break;
            case ERecordState.Recording:
                Listen(before, volume);
                break;
            case ERecordState.Complete:
                // An empty result leaves the earlier words: after "go" and then "", the command is
                // still "go".
                if (result.Length > 0)
                    _understood = result;
                RecordAction(_understood);
                break;
            case ERecordState.Cancel when before == ERecordState.Complete:
                // The end of what was already understood.
                RecordAction(_understood);
                break;
            case ERecordState.Cancel:
                onCancel?.Invoke();
                BeReady();
                break;
            case ERecordState.Error:
                onError?.Invoke();
                APIManager.Instance.StopForRecordAudio();
                Recover().Forget();
                break;
        }
    }

    protected override void OnClickContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.ClickInteraction();
        SoundManager.Instance.StopSfx();
        onClickRecordButton?.Invoke();
        if (CurrentRecordState == ERecordState.Recording)
        {
            StopRecord();
            return;
        }
        // While _delay is set, CanClick refuses further taps, so one start is pending at most; it
        // is cleared just before recording starts.
        _delay = DelayCallUtils.DelayCall(BeforeRecording, () =>
        {
            _delay = null;
            StartRecord().Forget();
        }).AddTo(this);
    }

    protected override void OnDestroy() => APIManager.Instance.StopForRecordAudio();

    protected virtual async Task StartRecord()
    {
        var isAllowed = await APIManager.Instance.StartForRecordAudio(OnChangeRecordStatus, new([.. reactions.SelectMany(static reaction => reaction.answerList)])).FirstAsync();
        // The object may have been destroyed during the wait for permission.
        if (!IsAlive)
            return;
        if (micBackground is { } background)
            background.Color = isAllowed ? Color.White : s_grey;
        if (!isAllowed)
            OnRecordCallback(ERecordState.Error, 0, "");
    }

    /// <summary>Does what belongs to a command; the words must be those of a reaction.</summary>
    protected virtual void RecordAction(string talk)
    {
        if (reactions.FirstOrDefault(reaction => reaction.answerList.Contains(talk)) is not { } found)
        {
            onFail?.Invoke();
            return;
        }
        // The command runs while the state is still Complete; onReady follows it.
        found.onUnderstand();
        OnRecordCallback(ERecordState.Ready, 0, "");
    }

    private void OnChangeRecordStatus(string status, string? errorCode, int volume, string? text)
    {
        if (!IsAlive)
            return;
        // An unknown status keeps the current state, whose work is then done once more. Text is
        // passed on only with Complete.
        var state = Enum.TryParse<ERecordState>(status, ignoreCase: true, out var known) ? known : CurrentRecordState;
        OnRecordCallback(state, volume, state == ERecordState.Complete ? text ?? "" : "");
    }

    /// <summary>
    /// Locks the button until the closing animation has ended, though onReady is told before that.
    /// </summary>
    private void BeReady()
    {
        (CurrentRecordState, _last, _isLocked, _isLoud) = (ERecordState.Ready, ERecordState.Ready, true, false);
        onReady?.Invoke();
        spine.SetAnimation("complete_mic", mixDuration: Mix, endAction: () => _isLocked = false);
    }

    private void Listen(ERecordState before, int volume)
    {
        // Taps must get through again, since a tap during recording is what stops it.
        _isLocked = false;
        onRecording?.Invoke();
        // The first report plays the intro. Later ones switch to listening once, at the first
        // volume above 0 after the intro; BeReady clears _isLoud for the next recording.
        if (before != ERecordState.Recording)
            spine.SetAnimation(Intro, mixDuration: Mix, endAction: () => spine.SetState(Waiting));
        else if (!_isLoud && volume > 0 && spine.CurrentAnimationName != Intro)
        {
            _isLoud = true;
            spine.SetAnimation("listening", loop: true, mixDuration: Mix);
        }
    }

    private async Task Recover()
    {
        _isLocked = true;
        spine.SetAnimation("error", mixDuration: Mix, endAction: () => spine.SetState(Processing));
        // The button stays locked for these 5 seconds, and then until BeReady's animation is over.
        await Wait.Seconds(ErrorSeconds, Lifetime.Token);
        BeReady();
    }
}
