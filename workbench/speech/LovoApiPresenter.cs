/*
 * Run builds the field, the sound source and two buttons, which pass Speak or Count to Try. Try
 * shows the sentence that comes back, or the error's message, as the stage's text. Speak has the
 * recording written to a file, then reads and plays it.
 */
using Tovana.SchoolDebug;
using static Tovana.Modules.LovoTTS.LovoTtsModel;

namespace Tovana.Modules.LovoTTS;

/// <summary>A field for a text, and a button that lets the service speak it.</summary>
public sealed class LovoApiPresenter : ToolStage
{
    /// <summary>
    /// The folder is needed: RequestTTS_Sync returns false for a bare file name.
    /// </summary>
    private const string Recording = "speech/save.wav";

    /// <summary>The preference with the voice that speaks.</summary>
    private const string SpeakerSetting = "speechServiceSpeaker";

    private SoundSource _voice = null!;

    private TextField Wanted { get; set; } = null!;

    protected override Task Run()
    {
        Wanted = Canvas.TextField(Palette.Violet).Place(Corner.Middle, size: new(1100, 88));
        (Wanted.MostLetters, Wanted.Text) = (200, "Good morning!");
        _voice = Node.Add<SoundSource>();
        Button("speak", () => Try(Speak).Forget());
        Button("how much is left", () => Try(Count).Forget());
        Text = LovoTtsAPI.IsReady ? "What shall it say?" : $"The preferences name no service yet: {LovoTtsAPI.AddressSetting}, {LovoTtsAPI.KeySetting}, {SpeakerSetting}.";
        return Task.CompletedTask;
    }

    private TtsApiBody CreateApiBody() => new() { text = Wanted.Text, speed = 1, speaker = Game.Preferences.GetText(SpeakerSetting) };

    private async Task<string> Speak()
    {
        if (!await LovoTtsAPI.RequestTTS_Sync(CreateApiBody(), Recording))
            return "There is no recording; the log says why.";
        _voice.Clip = WavReader.Read(Recording, Game.Files.Read(Recording));
        _voice.Play();
        return $"It lies in {Game.Files.PathOf(Recording)}.";
    }

    /// <summary>
    /// An amount of "90000" gives 90 seconds spoken and 432000 - 90 = 431910 left.
    /// </summary>
    private static async Task<string> Count() =>
        await LovoTtsAPI.RequestTeamBillingInfo() is { } billing ? $"{billing.LeftUsageSec()} seconds are left, {billing.UsageSec()} were spoken." : "It doesn't tell.";

    private async Task Try(Func<Task<string>> ask)
    {
        // Checked on each press, because Ask throws an InvalidOperationException without a
        // service, and the catch below doesn't take that type.
        if (!LovoTtsAPI.IsReady)
            return;
        Text = "It is asked ...";
        try
        {
            Text = await ask();
        }
        catch (Exception error) when (error is WebException or InvalidDataException)
        {
            Text = error.Message;
        }
    }
}
