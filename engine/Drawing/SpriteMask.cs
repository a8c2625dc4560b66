namespace Tovana.Engine;

/// <summary>
/// Itself unseen, it shows or hides what asks for masks, in the shape of its sprite.
/// Within a sorting group it has a say only in that group.
/// </summary>
public sealed class SpriteMask : Component
{
    public Sprite? Sprite { get; set; }

    internal override void OnSwitched(bool isRunning) => Game.Screen.Items.Set(this, isRunning);

    internal void Draw(Painter painter)
    {
        if (Sprite is { } sprite)
            painter.Draw(sprite, sprite.AreaFor(sprite.Size));
    }
}
