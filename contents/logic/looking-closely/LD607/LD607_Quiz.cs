namespace Tovana.Contents.Logic.LD607;

/// <summary>A card with the face of somebody who hides. It lights up when that one is found.</summary>
public sealed class LD607_Quiz : Component
{
    private const float Size = 150, TickHeight = 62, FadeSeconds = 0.5f, FaceAt = 0.63f, FaceSize = 0.72f;

    private SpriteRenderer _select = null!;
    private Node _tick = null!;

    public static LD607_Quiz Add(Node stage, SkeletonData friend, Vector2 at, int order)
    {
        var card = stage.Picture(Card(friend, Color.White), at, Size, order).Node.Add<LD607_Quiz>();
        card._select = card.Node.Picture(Card(friend, Color.Rgb(0xFFE27A)), Vector2.Zero, Size, order + 1);
        card._tick = card.Node.Picture(Pictures.Get("check mark button"), new(52, -50), TickHeight, order + 2).Node;
        card._select.Node.IsSwitchedOn = card._tick.IsSwitchedOn = false;
        return card;
    }

    public void SetCorrect()
    {
        _select.Node.IsSwitchedOn = _tick.IsSwitchedOn = true;
        _select.FadeTo(1, FadeSeconds).From(0);
        Node.Pulse();
    }

    private static Picture Card(SkeletonData friend, Color color) => Picture.Draw($"face of {friend.Name} on {color}", Size, Size, p =>
    {
        var frame = Craft.Box(0, 0, Size - 6, Size - 6, 26);
        p.Solid(frame, color, 8);
        var look = friend.ToSprite();
        var size = Size * FaceSize / (friend.Bounds.Height * 0.5f);
        p.Within(Craft.Box(0, 2, Size - 26, Size - 26, 18), p =>
        {
            p.Fill(Craft.Box(0, 0, Size, Size), Color.Rgb(0xBFE6F5));
            var feet = new Vector2(0, -friend.Bounds.Height * FaceAt * size);
            p.Draw(look.Picture!, Rect.Around(feet + ((new Vector2(0.5f) - look.Pivot) * look.Size * size), look.Size * size));
        });
    });
}
