/*
 * Draws a numeral as a sprite of fixed height, and either swaps its picture at once or rolls it
 * through whole numbers. Text holds what is shown: a change of look redraws it, and a roll counts
 * on from it. Each step of a roll puts a new renderer in place of the current one, so a swap
 * during a roll reaches the incoming numeral.
 */
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A large number that can be asked for, be grey or glow, and roll on to the next.</summary>
public sealed class Numeral : Component
{
    private const float RollSeconds = 0.45f;

    private SpriteRenderer _shown = null!;
    private Color _color;
    private float _height;

    public string Text { get; private set; } = "";

    public static Numeral Add(Node parent, string text, Vector2 at, float height, Color color, int order)
    {
        var numeral = new Node("number", parent) { LocalPosition = new(at, 0) }.Add<Numeral>();
        (numeral._color, numeral._height) = (color, height);
        numeral._shown = numeral.Node.Picture(Things.Numeral(text, color), Vector2.Zero, height, order);
        numeral.Text = text;
        return numeral;
    }

    public void Show(string text, NumeralLook look = NumeralLook.Plain)
    {
        // Set first, because Sprite reads Text to choose the picture.
        Text = text;
        _shown.Sprite = Sprite(look);
    }

    public void Show(int number, NumeralLook look = NumeralLook.Plain) => Show($"{number}", look);

    /// <summary>Shows a question mark in its place.</summary>
    public void Ask() => Show("?");

    /// <summary>Changes only how it looks.</summary>
    public void Look(NumeralLook look) => Show(Text, look);

    /// <summary>Rolls up or down to another number, by way of all between.</summary>
    public async Task Roll(int to)
    {
        // Throws if Text is no integer, as after Ask.
        var from = int.Parse(Text);
        // From 3 to 5, way is 1 and 4, then 5 roll in; if both are equal, nothing moves.
        for (var way = Math.Sign(to - from); from != to;)
            await RollOne($"{from += way}", way);
    }

    private async Task RollOne(string next, int way)
    {
        // At height 100, counting up gives step 70: the new numeral rises from -70 to 0, the old
        // one to 70.
        var (old, step) = (_shown, way * _height * 0.7f);
        _shown = Node.Picture(Things.Numeral(Text = next, _color), new(0, -step), _height, old.SortingOrder);
        _shown.Color = Color.White.WithAlpha(0);
        _shown.FadeTo(1, RollSeconds * 0.8f);
        old.FadeTo(0, RollSeconds * 0.6f);
        old.Node.MoveLocalYTo(step, RollSeconds).OnComplete(old.Node.Destroy);
        await _shown.Node.MoveLocalYTo(0, RollSeconds).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    private Sprite Sprite(NumeralLook look)
    {
        var picture = Things.Numeral(Text, _color, look);
        // Picture height over wanted height keeps the size the same for every look: 200 pixels at
        // height 100 give 2 per unit.
        return new Sprite(picture) { PixelsPerUnit = picture.Size.Y / _height };
    }
}
