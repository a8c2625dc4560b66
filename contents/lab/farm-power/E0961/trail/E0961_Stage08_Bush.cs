namespace Tovana.Contents.Exp.E0961;

/// <summary>A bush at the end of a side path. It pops up when one comes by, and something in it smells good.</summary>
public sealed class E0961_Stage08_Bush : Component
{
    private const float Height = 200, ThingHeight = 100, BeeHeight = 64, SecondsToHum = 0.5f, Swaying = 2, SwaySeconds = 1.3f;

    /// <summary>The key of what is said about it.</summary>
    public string narration = "";

    /// <param name="foot">Where it grows.</param>
    /// <param name="thing">What is in it.</param>
    public static E0961_Stage08_Bush Add(Node parent, Vector2 foot, Picture thing, string narration, int order)
    {
        var node = new Node("bush", parent) { LocalPosition = new(foot, 0) };
        node.Picture(Things.Bush(), new(0, Height / 2), Height, order);
        foreach (var (x, y) in new[] { (-52f, 84f), (44, 112), (8, 50) })
            node.Picture(thing, new(x, y), ThingHeight, order + 1);
        node.Picture(Pictures.Get("honeybee"), new(104, 176), BeeHeight, order + 2);
        return node.Add<E0961_Stage08_Bush>(bush => bush.narration = narration);
    }

    public void Appear()
    {
        Node.IsSwitchedOn = true;
        Node.PopUp();
        Node.LocalAngles = new(0, 0, -Swaying);
        Node.SpinBy(2 * Swaying, SwaySeconds).Ease(Ease.InOutQuad).BackAndForth();
        SoundLoader.PlayFromKey(narration);
        Hum().Forget();
    }

    protected override void OnStart() => Node.IsSwitchedOn = false;

    private async Task Hum()
    {
        await Wait.Seconds(SecondsToHum, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(E0961_SoundKey.BeeHums);
    }
}
