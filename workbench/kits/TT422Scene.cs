/*
 * Lets captions be tried beneath a figure: buttons start spoken lines or sound captions on one
 * SubtitlePlayer, and a slider sets how long they last.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT422Scene : KitScene
{
    private const float Above = 160;

    public override string Title => "Captions: what is heard, to be read";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces => [("SubtitlePlayer", ShowCaptions)];

    private static void ShowCaptions(KitStage stage)
    {
        stage.Table.Figure(Cast.Bimo, new(0, -200), size: 1.2f);
        // The lambdas share the variable seconds, so a move of the slider counts from the next
        // press on.
        var (captions, seconds) = (SubtitlePlayer.Add(stage.Table, Above), 2f);
        stage.Button("say something", () => captions.PlayNarration("Two carrots, please.", seconds, () => stage.Text = "The line is over."));
        stage.Button("then something else", () => captions.PlayNarration("And an apple for my friend.", seconds));
        stage.Button("ring a bell", () => captions.PlaySFX("(a bell rings)", seconds));
        // Both captions take the opposite of the sound caption's state, so they stay in step.
        stage.Button("captions on or off", () => captions.narrationSubtitle.Enabled = captions.sfxSubtitle.Enabled = !captions.sfxSubtitle.Enabled);
        stage.Slide("seconds", 0.5f, 6, seconds, chosen => seconds = chosen);
    }
}
