/*
 * Builds two caption strips on a canvas of their own and passes each call on to one of them. Each
 * strip keeps its own text and timer, so a sound and a narration can be seen together, while a new
 * text replaces only the one before it in the same strip.
 */
using System.Collections;

namespace Tovana.Modules.Common.Trovik;

/// <summary>Two captions: one tells what is heard around, the other what is said. Whoever plays the sound hands the text over.</summary>
public sealed class SubtitlePlayer : Component
{
    private const float TextSize = 44, Width = 1300, Height = 76, Gap = 12, Edge = 40;

    private static readonly Color s_ground = Color.Black.WithAlpha(0.6f);

    public Subtitle sfxSubtitle = null!, narrationSubtitle = null!;

    /// <summary>Puts both at the lower edge of the screen, or higher.</summary>
    public static SubtitlePlayer Add(Node parent, float height = Edge)
    {
        var canvas = UiNodes.Canvas("Captions", parent: parent);
        canvas.SortingLayer = SortingLayers.Foreground;
        return canvas.Node.Add<SubtitlePlayer>(own => (own.sfxSubtitle, own.narrationSubtitle) = (Line("Sounds", 1), Line("Narration", 0)));

        Subtitle Line(string name, int row)
        {
            // With the usual height of 40, row 0 lies at 40 + 38 = 78 and row 1 at 78 + 88 = 166,
            // which leaves the gap of 12 between them.
            var ground = canvas.Panel(s_ground, Height / 2, name).Place(Corner.Bottom, new(0, height + (row * (Height + Gap)) + (Height / 2)), new(Width, Height));
            var text = ground.Text("", TextSize, Color.White).Fill(Edge, 0, Edge, 0);
            (text.Style, ground.IsTarget, text.IsTarget) = (text.Style with { Shrinks = true, Wraps = false }, false, false);
            // The text must be set here, since Subtitle empties it as soon as it is created. It
            // sits on the ground's node, so the strip vanishes with its words.
            return ground.Node.Add<Subtitle>(own => own.subtitle = text);
        }
    }

    public void PlaySFX(string text, float? duration = null, Action? onComplete = null) => sfxSubtitle.Play(text, duration, onComplete);

    /// <summary>
    /// The token ends only the waiting: the caption stays for its time, and onComplete is still
    /// called unless another text comes first.
    /// </summary>
    public Task PlaySFXAsync(string text, float? duration = null, Action? onComplete = null, CancellationToken token = default) =>
        sfxSubtitle.PlayAsync(text, duration, onComplete, token);

    public IEnumerator PlaySFXInCoroutine(string text, float? duration = null, Action? onComplete = null) =>
        sfxSubtitle.PlayInCoroutine(text, duration, onComplete);

    public void PlayNarration(string text, float? duration = null, Action? onComplete = null) => narrationSubtitle.Play(text, duration, onComplete);

    public Task PlayNarrationAsync(string text, float? duration = null, Action? onComplete = null, CancellationToken token = default) =>
        narrationSubtitle.PlayAsync(text, duration, onComplete, token);

    public IEnumerator PlayNarrationInCoroutine(string text, float? duration = null, Action? onComplete = null) =>
        narrationSubtitle.PlayInCoroutine(text, duration, onComplete);
}
