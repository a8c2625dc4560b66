namespace Tovana.Contents.Logic.LD605;

/// <summary>A picture shows a balloon, and the child finds the mole that has the same.</summary>
public sealed class LD605_Stage : PopUpStage, IShowsOnCard
{
    private const float ShowSeconds = 1, CheerSeconds = 0.5f, DanceSeconds = 1.5f, DuckSeconds = 0.4f, GoSeconds = 0.5f, DigSeconds = 0.2f;

    /// <summary>The picture of what is looked for.</summary>
    public Node itemExample = null!;

    /// <summary>Whether the holes come only when the picture is there.</summary>
    public bool digs;

    private ParticleSystem _particle = null!;

    Node IShowsOnCard.OnCard => answers[0];

    protected override Node Example => itemExample;

    protected override float SecondsAfterMistake => 1;

    protected override (string Up, string Down, string Wrong, string Right) Sounds { get; } =
        (LD605_SoundKey.MoleUp, LD605_SoundKey.MoleDown, LD605_SoundKey.Wrong, LD605_SoundKey.Correct);

    protected override void OnCreate()
    {
        base.OnCreate();
        _particle = Node.Effect(Particles.Confetti, order: 80);
        itemExample.IsSwitchedOn = false;
        OnlyShown.Add(itemExample, LD605_SoundKey.OnPicture);
        foreach (var mole in choices)
            mole.Parent!.IsSwitchedOn = !digs;
    }

    protected override async Task Show()
    {
        SoundLoader.PlaySfxFromKey(LD605_SoundKey.ItemShowed);
        itemExample.PopUp(ShowSeconds);
        if (digs)
            await Pause(ShowSeconds);
        Say(hi).Forget();
        await Dig();
    }

    /// <summary>Nobody knows which one comes first.</summary>
    protected override float FirstPause(int place) => Game.Random.Range(1.5f, 2.5f);

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LD605_SoundKey.Wrong2);
        return base.Wrong(choice);
    }

    protected override async Task Celebrate(Node choice)
    {
        choice.Get<SkeletonRenderer>()!.State.Set(0, "clear", loop: true);
        _particle.PlayOnce(choice.Position);
        itemExample.Pulse();
        LD605_Hole.Tremble(choice);
        SoundLoader.PlaySfxFromKey(Game.Random.Pick([LD605_SoundKey.Cheer1, LD605_SoundKey.Cheer2, LD605_SoundKey.Cheer3, LD605_SoundKey.Cheer4]));
        await Pause(CheerSeconds);
        var told = Say(smile);
        // The last mole stays up, with its picture.
        if (IsLastStage)
        {
            await told;
            return;
        }
        await Pause(DanceSeconds);
        choice.Get<PopUp>()!.Hide();
        await Task.WhenAll(told, Pause(DuckSeconds));
        itemExample.ExFadeActive(false, GoSeconds);
        await Pause(GoSeconds);
    }

    /// <summary>One hole after the other, from left to right.</summary>
    private async Task Dig()
    {
        if (!digs)
            return;
        foreach (var mole in choices.OrderBy(static mole => mole.Position.X))
        {
            mole.Parent!.PopUp(ShowSeconds);
            await Pause(DigSeconds);
        }
    }
}
