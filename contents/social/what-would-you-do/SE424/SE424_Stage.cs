namespace Tovana.Contents.Social.SE424;

/// <summary>The child reads in the faces who needs a hand, and Dodu lends one.</summary>
public sealed class SE424_Stage : CareStage, ISectionStage
{
    private const float Beside = 200, GiveSeconds = 0.5f, StoolHeight = 130, UpperStep = 24, HopHeight = 40;

    /// <summary>Behind these two a cover comes.</summary>
    private const int Lunch = 2, MovingDay = 5;

    public SkeletonRenderer hero = null!;

    private Task _helping = Task.CompletedTask;

    /// <summary>Something to stand on, where it has to be high up.</summary>
    public Node? stool;

    protected override (string Wrong, string Right, string Clear) Sounds { get; } = (SE424_SoundKey.ld401_03_fail, SE424_SoundKey.found, SE424_SoundKey.mn401_02_stageclear);

    protected override string Declines => "refusal";

    protected override float SecondsAtEnd => 3;

    bool ISectionStage.IsLastOfSection => Index is Lunch or MovingDay;

    /// <summary>The key of what is heard now and then from those who are happy.</summary>
    public string cheer = "";

    protected override async Task Appear()
    {
        await base.Appear();
        if (cheer.Length > 0)
            Sigh(() => SoundLoader.PlaySfxFromKey(cheer)).Forget();
    }

    /// <summary>He asks first.</summary>
    protected override Task Offer() => Say(SE424_SoundKey.ask);

    /// <summary>He can't be with two of them at once: whoever is found meanwhile waits for him, and then he lends a hand without many words.</summary>
    protected override Task Help(SkeletonRenderer friend, string line, Action getWell) => _helping = HelpAfter(_helping, friend, line, getWell);

    private async Task HelpAfter(Task before, SkeletonRenderer friend, string line, Action getWell)
    {
        await before;
        var side = hero.Node.Position.X < friend.Node.Position.X ? -1 : 1;
        await hero.Go(hero.Node.Position with { X = friend.Node.Position.X + (side * Beside) }, Gait.Run, Visit);
        hero.Skeleton.ScaleX = -side;
        await Talk(line).Quietly();
        var ground = hero.Node.Position;
        if (stool is not null)
        {
            // He stands on its upper step.
            stool.Position = stool.Position with { X = ground.X - UpperStep };
            stool.PopUp();
            await hero.Node.JumpTo(ground + new Vector3(0, StoolHeight, 0), HopHeight, GiveSeconds).Finished(Visit);
        }
        hero.State.PlayOnce("give");
        await Wait.Seconds(GiveSeconds, Visit);
        getWell();
        if (stool is not null)
            hero.Node.JumpTo(ground, HopHeight, GiveSeconds);
    }

    private async Task Talk(string line)
    {
        await Offer();
        await Say(line);
    }
}
