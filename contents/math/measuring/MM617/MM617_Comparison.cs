namespace Tovana.Contents.Math.MM617.Scripts;

/// <summary>Two things that were weighed come together on a balance: first their erasers, and then they themselves.</summary>
public sealed class MM617_Comparison : Component
{
    private const float ChangeSeconds = 0.5f, LeanOfOne = 0.75f;

    /// <summary>One eraser more or less makes a pan sink so far that one sees it well.</summary>
    private const float LeastLean = 2.5f;

    public Balance scales = null!;

    /// <summary>The heavier one is on the right.</summary>
    public Node left = null!, right = null!;
    public Node[] leftErases = [], rightErases = [];

    /// <summary>The keys of how many erasers they were, and of what follows from it.</summary>
    public string counts = "", result = "";

    /// <summary>The key of what is heard when a pan goes down, if anything.</summary>
    public string tilt = "";

    protected override void OnCreate()
    {
        foreach (var thing in leftErases.Concat(rightErases).Append(left).Append(right))
            thing.IsSwitchedOn = false;
    }

    /// <summary>The erasers come for as long as the line takes, one pan after the other, and then what is as heavy takes their place.</summary>
    public async Task Lay(float seconds, CancellationToken token)
    {
        var (each, laid) = (seconds / (leftErases.Length + rightErases.Length), Vector2.Zero);
        await Put(leftErases, Vector2.UnitX);
        var change = Change(leftErases, left, token);
        await Put(rightErases, Vector2.UnitY);
        await change;
        await Change(rightErases, right, token);

        async Task Put(Node[] erasers, Vector2 pan)
        {
            SoundLoader.PlaySfxFromKey(tilt);
            foreach (var eraser in erasers)
            {
                eraser.PopUp();
                laid += pan * LeanOfOne;
                var more = laid.X - laid.Y;
                scales.Weigh(MathF.Sign(more) * MathF.Max(LeastLean, MathF.Abs(more)), 0).Forget();
                await Wait.Seconds(each, token);
            }
        }
    }

    private static async Task Change(Node[] erasers, Node thing, CancellationToken token)
    {
        foreach (var eraser in erasers)
            eraser.ExFadeActive(false, ChangeSeconds);
        await Wait.Seconds(ChangeSeconds, token);
        thing.PopUp();
        await Wait.Seconds(ChangeSeconds, token);
    }
}
