namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>What a friend thinks: a number falls into the part that is known and the one to be found. Below each lies as much as it says.</summary>
public sealed class MO668_Cloud : Component
{
    public static readonly Vector2 Size = new(620, 500);

    private const float FadeSeconds = 0.6f, SecondsAfter = 0.4f, WholeY = 158, PartsY = -24, ThingsY = -165, Apart = 148, ThingSize = 62, TraySize = 58;
    private const int Order = 200;

    private SplitLine _lines = null!;

    public NumberBox Whole { get; private set; } = null!;

    public NumberBox Known { get; private set; } = null!;

    public NumberBox Question { get; private set; } = null!;

    /// <summary>As many things as the question asks for. They come when it is answered.</summary>
    public Bundle Found { get; private set; } = null!;

    /// <param name="digit">What the numbers count: ones or tens.</param>
    /// <param name="tail">Where the thinker stands, from -1 at the left to 1 at the right.</param>
    public static MO668_Cloud Add(Node parent, MO668_Sum sum, Picture thing, Vector2 at, float tail, int digit = 1)
    {
        var cloud = new Node("cloud", parent) { LocalPosition = new(at, 0) }.Add<MO668_Cloud>();
        var bubble = Things.ThoughtBubble(Size.X, Size.Y, tail);
        cloud.Node.Picture(bubble, Vector2.Zero, order: Order - 10);
        cloud.Whole = Box(sum.Whole, new(0, WholeY));
        cloud.Known = Box(sum.Known, new(-Apart, PartsY));
        cloud.Question = Box(sum.Found, new(Apart, PartsY));
        cloud._lines = SplitLine.Between(cloud.Node, Colors.Purple, Order - 5, cloud.Whole, cloud.Known, cloud.Question);
        var (counted, size, color) = digit == 1 ? (thing, ThingSize, Colors.Blue) : (Tray(thing), TraySize, Colors.Orange);
        cloud.Node.Bundle(counted, sum.Known, new(-Apart, ThingsY), size, color, Order);
        cloud.Found = cloud.Node.Bundle(counted, sum.Found, new(Apart, ThingsY), size, color, Order);
        cloud.Node.IsSwitchedOn = cloud.Found.Node.IsSwitchedOn = false;
        return cloud;

        NumberBox Box(int number, Vector2 place) => NumberBox.Make<TrovikNumberQuestionBox>(cloud.Node, $"{number}", place, digit, Order);
    }

    public Task Show()
    {
        Question.Show(TileLook.Asked);
        return Task.WhenAll(Node.ExFadeActive(true, FadeSeconds).Finished(Lifetime.Token), _lines.Draw());
    }

    /// <summary>It goes, and one sees for a moment what is left.</summary>
    public Task Hide()
    {
        Node.ExFadeActive(false, FadeSeconds);
        return TrovikTaskUtility.Delay(SoundLoader.PlayFromKey(MO668_SoundKey.MM413_pluck_4) + SecondsAfter, Node);
    }

    /// <summary>Ten things on a tray that stands upright, so that five of them have room.</summary>
    private static Picture Tray(Picture thing)
    {
        var tray = Things.PackOfTen(thing, Colors.Orange);
        return Picture.Draw($"upright {tray.Name}", tray.Size.Y, tray.Size.X, p => p.At(Craft.Turned(0, 0, 90), p => p.Draw(tray, Rect.Around(Vector2.Zero, tray.Size))));
    }
}
