using Tovana.Common.Script.Manager.API;
using Tovana.Common.Script.Manager.SocialLectureDataCollector;
using Tovana.Common.Script.WebGL;

namespace Tovana.Modules.Speaking;

/// <summary>
/// The child says something in its own words while a ring fills, and then hears itself: just once, whatever it has said. Nobody is asked twice who doesn't want
/// to speak.
/// </summary>
public sealed class VoiceTurn : Component, IKnowsNextMoves
{
    /// <summary>So long a child may speak. It hears itself as long as it has spoken.</summary>
    public const int Seconds = 7;

    private const string Device = "", Rest = "default00", Running = "animation";
    private const float FadeSeconds = 0.5f, TouchedSize = 1.2f, HalfHeight = 80, SignHeight = 100;

    /// <summary>A microphone hears the signal to begin, too, and its echo for so much longer.</summary>
    private const float EchoSeconds = 0.3f;

    /// <summary>The music is silent while the child speaks, and soft while it hears itself.</summary>
    private const float Soft = 0.2f, SoftSeconds = 0.1f, Usual = 0.4f, UsualSeconds = 0.5f;

    private SkeletonRenderer _mark = null!;

    /// <summary>What the child does now.</summary>
    private Node _speak = null!, _listen = null!;
    private bool _isListening;

    /// <summary>Puts a speech bubble there, with a mark that shows how the recording goes. It is hidden until then.</summary>
    /// <param name="tail">Where the tail of the bubble is, from -1 at the left to 1: below it stands whoever says what the child has said.</param>
    public static VoiceTurn Add(Node parent, Vector2 at, float tail, int order)
    {
        var node = new Node("voice turn", parent) { LocalPosition = new(at, 0) };
        var bubble = Things.SpeechBubble(300, 230, tail);
        node.Picture(bubble, default, order: order);
        var mark = node.Figure(Things.RecordingFigure, new(0, -HalfHeight), order: order + 1);
        var speak = node.Picture(Pictures.Get("microphone"), default, SignHeight, order + 2).Node;
        var listen = node.Picture(Pictures.Get("ear"), default, SignHeight, order + 2).Node;
        node.IsSwitchedOn = listen.IsSwitchedOn = false;
        return node.Add<VoiceTurn>(turn => (turn._mark, turn._speak, turn._listen) = (mark, speak, listen));
    }

    /// <summary>Whether there is a microphone, and nobody may listen with it.</summary>
    public static async Task<bool> IsForbidden() => MicrophoneWrapper.devices.Count > 0 && !await IsAllowed();

    /// <summary>Records what the child says; null when nothing can listen.</summary>
    /// <param name="script">The sentence that it was asked for.</param>
    public async Task<SoundClip?> Listen(int stageIndex, string script, CancellationToken visit)
    {
        if (!await IsAllowed())
            return null;
        SoundLoader.PlaySfxFromKey(VoiceTurn_SoundKey.mo523_01_smalldrop);
        Node.ExFadeActive(true, FadeSeconds);
        await Wait.Seconds(FadeSeconds, visit);
        var recording = await Record(visit);
        RecordedVoiceDataCollector.Initialize();
        await RecordedVoiceDataCollector.Instance.CollectAsync(recording, stageIndex, script);
        return recording;
    }

    /// <summary>Lets the child hear what it has said, out of the mouth of a friend.</summary>
    public async Task PlayBack(SoundClip recording, Speaker friend, CancellationToken visit)
    {
        var sound = SoundManager.Instance;
        sound.SetLocalVolumeBGM(Soft, SoftSeconds);
        (_speak.IsSwitchedOn, _listen.IsSwitchedOn) = (false, true);
        sound.PlayNar(recording);
        SpokenLine.MoveLips(friend, recording);
        // The ring is full when all has been heard.
        _mark.State.Set(0, Running).TimeScale = Seconds / recording.Length;
        await Wait.Seconds(recording.Length, visit);
        sound.SetLocalVolumeBGM(Usual, UsualSeconds);
    }

    /// <summary>Takes the mark away.</summary>
    public void Hide() => Node.ExFadeActive(false, FadeSeconds);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isListening ? [new Move.Speak(Seconds)] : [];

    /// <summary>Nobody talks into the recording, but whatever is touched, the microphone swells.</summary>
    protected override void OnUpdate()
    {
        if (_isListening && Game.Input.WentDown())
            Node.Pulse(TouchedSize, times: 2);
    }

    private static async Task<bool> IsAllowed() => await APIManager.Instance.CheckForAudioRecordPermission().FirstAsync();

    /// <summary>The child speaks as long as the ring fills; nothing can be touched meanwhile, or somebody would talk into it. Behind its last word nothing has to be heard again.</summary>
    private async Task<SoundClip> Record(CancellationToken visit)
    {
        float signal;
        var api = APIManager.Instance;
        SoundManager.Instance.SetLocalVolumeBGM(0);
        api.SwitchAudioMode("record");
        await Wait.EndOfNextFrame(visit);
        var recording = MicrophoneWrapper.Start(Device, loop: false, Seconds, SoundClip.StandardRate);
        try
        {
            signal = SoundLoader.PlaySfxFromKey(VoiceTurn_SoundKey.c0163_02_renotification_02);
            _mark.State.Set(0, Running);
            _isListening = true;
            await Wait.Seconds(Seconds, visit);
        }
        finally
        {
            MicrophoneWrapper.End(Device);
            api.SwitchAudioMode("play");
            _isListening = false;
        }
        _mark.State.Set(0, Rest);
        SoundManager.Instance.SetLocalVolumeBGM(Soft, SoftSeconds);
        return AudioUtils.EndOfVoice(recording, after: signal + EchoSeconds) is { } end ? AudioUtils.AdjustClipDuration(recording, end + EchoSeconds)! : recording;
    }
}
