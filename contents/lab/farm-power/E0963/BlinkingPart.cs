namespace Tovana.Contents.Exp.E0963;

/// <summary>A part of a machine whose edge blinks until the child touches it.</summary>
public sealed class BlinkingPart : Component
{
    private const float BlinkSeconds = 0.5f, EdgeWidth = 12;

    private SpriteRenderer _edge = null!;
    private FilmButtons _touch = null!;

    public static BlinkingPart Add(Node parent, Picture look, Vector2 at, int order)
    {
        var node = parent.Picture(look, at, order: order).Node;
        node.Area(look.Size);
        return node.Add<BlinkingPart>(part =>
        {
            part._edge = node.Picture(look.Outline(Colors.Yellow, EdgeWidth), default, order: order - 1);
            part._edge.Enabled = false;
            part._touch = node.Add<FilmButtons>();
        });
    }

    /// <summary>Says what to touch, and ends with the touch.</summary>
    /// <param name="task">The key of the line that asks for it.</param>
    public async Task Press(string task, CancellationToken token)
    {
        _edge.Enabled = true;
        var blink = _edge.FadeTo(1, BlinkSeconds).From(0).BackAndForth();
        // It can be touched as soon as it blinks.
        SoundLoader.PlayFromKey(task);
        await _touch.Press(task, isNew: true, token, Node);
        blink.Kill();
        _edge.Enabled = false;
    }
}
