/*
 * Tries speech recognition, the microphone and the sound manager. Listen starts the recognition,
 * Hear takes its reports, and StopListening ends it and empties the volume bar. Record starts the
 * microphone, and a second press or the time limit leads to KeepRecording, which adjusts the
 * clip's length and saves it for Play. PlayRow goes through a fixed row of sound calls with pauses
 * between them.
 */
using System.Globalization;
using Tovana.Common.Script.WebGL;

namespace Tovana.SchoolDebug.Scenes;

public sealed class TT405Stage : ToolStage
{
    /// <summary>
    /// Samples per second, and the most seconds that one recording may take.
    /// </summary>
    private const int Rate = 44_100, LongestRecording = 100;
    private const string File = "TempWav/Test";

    private static readonly string[] s_phrases = ["good morning", "three apples", "turn left", "I like it"];
    private static readonly Vector2 s_bar = new(900, 60);

    private Image _volume = null!;
    /// <summary>
    /// Null before the first recording, the clip being filled during one, and the adjusted clip
    /// after it.
    /// </summary>
    private SoundClip? _recording;
    /// <summary>
    /// Real time at the start of a recording, from which its length is worked out.
    /// </summary>
    private double _begun;
    private bool _isListening, _isRowOn;
    /// <summary>
    /// Reports heard since Listen began.
    /// </summary>
    private int _told;

    private static SoundManager Sound => SoundManager.Instance;
    private static APIManager API => APIManager.Instance;

    protected override Task Run()
    {
        Text = $"Listen, and say \"{string.Join("\", \"", s_phrases)}\".";
        _volume = Canvas.Panel(Palette.Green, 12, "Volume").Place(Corner.Middle, size: new(0, s_bar.Y));
        Button("listen", Listen);
        Button("record", () => Record().Forget());
        Button("play", Play);
        Button("music and effects", () => PlayRow().Forget());
        return Task.CompletedTask;
    }

    protected override void OnDestroy()
    {
        // Listening is stopped only if it is on; the microphone is ended in either case.
        if (_isListening)
            API.StopForRecordAudio();
        MicrophoneWrapper.End("");
        base.OnDestroy();
    }

    /// <summary>Listens until something was said; pressed again it stops.</summary>
    private void Listen()
    {
        if (_isListening)
            StopListening("Nobody listens.");
        else
        {
            (_isListening, _told) = (true, 0);
            // _isListening is already set here, so a refusal can clear it and leave the button
            // ready for another try.
            API.StartForRecordAudio(Hear, new(s_phrases, SpokenPhrases.Anything)).Subscribe(isAllowed =>
            {
                if (!isAllowed)
                    StopListening("The microphone may not be used.");
            }).AddTo(this);
        }
    }

    private void Hear(string status, string? error, int volume, string? words)
    {
        // The volume counts as a percentage: 40 makes the bar 900 * 40 / 100 = 360 wide.
        _volume.Rect.Size = s_bar with { X = s_bar.X * volume / 100 };
        // Any other status is final, be it a result or an error.
        if (status == RecordStatusType.Recording)
            Text = $"Somebody listens. Volume {volume}, told {++_told} times";
        else
            StopListening($"{status} {error}: {(string.IsNullOrEmpty(words) ? "none of the phrases" : words)}");
    }

    private void StopListening(string why)
    {
        API.StopForRecordAudio();
        (_isListening, Text, _volume.Rect.Size) = (false, why, s_bar with { X = 0 });
    }

    /// <summary>Records until it is pressed again, or for as long as there is room, and keeps that in a file.</summary>
    private async Task Record()
    {
        // Has to be the first question, because a press during a recording means stop, whatever
        // the other answers are.
        if (MicrophoneWrapper.IsRecording(""))
            KeepRecording();
        else if (Sound.IsPlayingNar)
            Text = "The recording is still being played.";
        else if (MicrophoneWrapper.devices.Count == 0 || !await API.CheckForAudioRecordPermission().FirstOrDefaultAsync())
            Text = "There is no microphone, or it may not be used.";
        else
        {
            var recording = MicrophoneWrapper.Start("", loop: false, LongestRecording, Rate);
            (_recording, _begun) = (recording, Game.Clock.RealTime);
            Text = "Recording. Press again to stop.";
            await Pause(LongestRecording);
            // If a later press has put another clip into _recording, this wait is out of date and
            // does nothing. If it is still the same clip, the time has run out.
            if (_recording == recording)
                KeepRecording();
        }
    }

    private void KeepRecording()
    {
        MicrophoneWrapper.End("");
        // Stopped after 3.2 s, the clip made for 100 s is adjusted to 3.2 s. On null nothing is
        // saved, and _recording stays as it was.
        if (AudioUtils.AdjustClipDuration(_recording, (float)(Game.Clock.RealTime - _begun)) is not { } clip)
            return;
        _recording = clip;
        SavWav.Save(File, clip, out var folder);
        // The size is read back from the saved file; one that can't be read counts as 0 bytes.
        var size = FileUtil.ToHumanReadableFileSize(Game.Files.Read($"{File}.wav")?.Length ?? 0, 2);
        Text = string.Create(CultureInfo.InvariantCulture, $"{clip.Length:0.0} s, {clip.Frames} samples at {clip.Rate} Hz, {clip.Channels} channel: {size} in {folder}");
    }

    private void Play()
    {
        // During a recording _recording already holds a clip, but an unfinished one, so the
        // microphone is asked too.
        if (_recording is null || MicrophoneWrapper.IsRecording(""))
            Text = "There is no recording yet.";
        else
            Sound.PlayNar(_recording);
    }

    /// <summary>Music and effects with all that can be done to them, in 24 seconds, for the ear.</summary>
    private async Task PlayRow()
    {
        // A press while the row runs is ignored, since two rows would talk over each other.
        if (_isRowOn)
            return;
        _isRowOn = true;
        var stock = Game.Services.Get<SoundStock>();
        // Loaded before the row begins, so that loading takes no time from the steps.
        var (music, cheer, rain) = (await stock.Music("BGM001"), await stock.Effect("cheer"), await stock.Effect("rain"));
        // Shared by the steps: one that starts a loop puts its node here, and a later one destroys
        // it.
        Node? loop = null;
        (string What, Action Do, float Seconds)[] row =
        [
            ("music", () => Sound.PlayBGM(music), 2),
            ("music pauses", Sound.PauseBGM, 1),
            ("music goes on", Sound.UnPauseBGM, 1),
            ("half as loud", () => Sound.SetLocalVolumeBGM(0.5f), 1),
            ("goes and comes in 4 s", () => Sound.PlayBGM(music, 4), 5),
            ("loud again in 2 s", () => Sound.SetLocalVolumeBGM(1, 2), 3),
            ("silence", () => Sound.StopBGM(), 1),
            ("effect", () => Sound.PlaySfx(cheer), 1),
            ("effect in a loop", () => loop = Sound.PlaySfxLoop(rain), 2),
            ("silence", () => loop?.Destroy(), 1),
            ("loop that comes in 4 s", () => loop = Sound.PlaySfxLoop(rain, fadeInDuration: 4), 5),
            ("end", () => loop?.Destroy(), 0),
        ];
        foreach (var (what, act, seconds) in row)
        {
            Text = what;
            act();
            // Gives the ear time for the step: a fade of 4 s gets 5, so its end is heard as well.
            await Pause(seconds);
        }
        _isRowOn = false;
    }
}
