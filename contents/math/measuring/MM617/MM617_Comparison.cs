namespace Tovana.Contents.Math.MM617.Scripts;

/// <summary>Two things that were weighed come together on a balance: first their erasers, and then they themselves.</summary>
public sealed class MM617_Comparison : Component
{
    private const float ChangeSeconds = 0.5f, LeanOfOne = 0.75f;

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

    /// <summary>The erasers come, one pan after the other, for as long as the line takes.</summary>
    public async Task Lay(float seconds, CancellationToken token)
    {
        await Put(leftErases);
        await Put(rightErases);

        async Task Put(Node[] erasers)
        {
            SoundLoader.PlaySfxFromKey(tilt);
            foreach (var eraser in erasers)
            {
                SoundLoader.PlaySfxFromKey(MM617_SoundKey.MM413_cleaned_up_1);
                eraser.PopUp();
                scales.Weigh(LeanOfOne * leftErases.Count(IsThere), LeanOfOne * rightErases.Count(IsThere)).Forget();
                await Wait.Seconds(seconds / (leftErases.Length + rightErases.Length), token);
            }
        }

        static bool IsThere(Node eraser) => eraser.IsSwitchedOn;
    }

    /// <summary>What is as heavy takes the place of the erasers.</summary>
    public async Task Change(CancellationToken token)
    {
        foreach (var eraser in leftErases.Concat(rightErases))
            eraser.ExFadeActive(false, ChangeSeconds);
        await Wait.Seconds(ChangeSeconds, token);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.Appear);
        foreach (var thing in new[] { left, right })
            thing.PopUp();
        await Wait.Seconds(ChangeSeconds, token);
    }
}
