namespace Tovana.Contents.Math.MM641;

/// <summary>The witch's potions are poured into glasses with marks. Either one hears how much it was, or one is asked.</summary>
public sealed class MM641_Stage : MostOrLeastStage<MM641_Potion>
{
    private const float FromAfar = -600, ClearingSeconds = 0.75f, OutOfSight = -1000, UntilTold = 1.5f;

    /// <summary>Until the bottles come out of their clouds, and until one sees them well.</summary>
    private const float InCloud = 0.6f, UntilSeen = 0.25f;

    /// <summary>When all is poured, the glasses move together to the back of the table.</summary>
    private const float UntilRow = 1, RowSeconds = 1, Back = 50;

    private static readonly string[] s_levels =
    [
        MM641_SoundKey.kr_m_na_11_01_02, MM641_SoundKey.kr_m_na_12_01_02, MM641_SoundKey.kr_m_na_13_01_02, MM641_SoundKey.kr_m_na_14_01_02, MM641_SoundKey.kr_m_na_15_01_02,
    ];

    public MeasuringGlass[] beakers = [];

    /// <summary>Where the bottles stand at first.</summary>
    public Vector2[] places = [];

    public SkeletonRenderer witch = null!;

    /// <summary>Who appears when the potions work.</summary>
    public SkeletonRenderer surprise = null!;

    public ParticleSystem smoke = null!, correct = null!;

    /// <summary>The keys of what shall be done, and of what one learns where nothing is asked.</summary>
    public string pour = "", comparison = "";

    private float[] _standsAt = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        surprise.Node.IsSwitchedOn = false;
        _standsAt = [.. beakers.Select(static beaker => beaker.Node.LocalPosition.Y)];
        foreach (var beaker in beakers)
            beaker.Node.LocalPosition = beaker.Node.LocalPosition with { Y = OutOfSight };
    }

    protected override void React(bool isRight)
    {
        SoundLoader.PlaySfxFromKey(isRight ? MM641_SoundKey.mm412_03_complete_02 : MM641_SoundKey.mm501_wrongtouch_3);
        if (isRight)
            Cheer();
        else
            witch.State.PlayOnce("wrong");
    }

    /// <summary>Until something else happens.</summary>
    private void Cheer() => witch.State.Set(0, "clear", loop: true);

    protected override bool CountsSlips => true;

    /// <summary>While a wrong bottle still shakes, the child can touch the next one.</summary>
    protected override float SecondsAfterMistake => 0;

    protected override async Task Run()
    {
        if (IsFirstStage)
            await Arrive();
        await Appear();
        var table = Node.Add<PouringTable>(table =>
        {
            (table.bottles, table.glasses, table.friend) = ([.. Showing.Select(static potion => potion.bottle)], beakers, witch);
            (table.takeSound, table.pourSound, table.doneSound) = (MM641_SoundKey.mo503_03_touch, MM641_SoundKey.mn413_juice_02, MM641_SoundKey.mm412_03_complete_02);
            table.wrongSound = MM641_SoundKey.c0462_14_boing;
            table.Poured = (_, glass) => Tell(glass);
        });
        await table.PourAll(this, pour, Visit);
        await Pause(UntilRow);
        if (comparison.Length > 0)
            Cheer();
        await Task.WhenAll(beakers.Select(beaker => beaker.Node.MoveLocalYTo(beaker.Node.LocalPosition.Y + Back, RowSeconds).Ease(Ease.InOutQuad).Finished(Visit)));
        await table.PairUp();
        if (comparison.Length > 0)
        {
            foreach (var potion in Showing.OrderBy(potion => table.Filled[potion.bottle].Node.Position.X))
            {
                foreach (var one in Pair(potion))
                    one.Pulse(1.2f, 1, times: 2);
                await Say(LevelOf(potion.amount));
            }
            var (most, least) = (Pair(Showing.MaxBy(static potion => potion.amount)!), Pair(Showing.MinBy(static potion => potion.amount)!));
            await ExplainGroups(comparison, most, least);
        }
        else
        {
            foreach (var potion in Showing)
                StandsFor(table.Filled[potion.bottle].Node, potion);
            await Find();
            correct.PlayOnce(Correct.Node.Position + new Vector3(0, 120, 0));
            await Pause(UntilTold);
            await ExplainGroups(Of(closing), Pair(Correct));
        }
        await Clear();
        await Conjure();
        CompleteStage();

        Node[] Pair(MM641_Potion potion) => [potion.Node, table.Filled[potion.bottle].Node];
    }

    private async Task Arrive()
    {
        var place = witch.Node.Position;
        witch.Node.Position = place + new Vector3(FromAfar, 0, 0);
        await witch.Go(place, Gait.Walk, Visit);
        await Say(MM641_SoundKey.kr_mm641_ch_fe_02);
        await Say(MM641_SoundKey.kr_mm641_ch_fe_03_2);
    }

    /// <summary>The glasses rise from below the table, and the bottles come out of a cloud.</summary>
    private async Task Appear()
    {
        foreach (var (beaker, y) in beakers.Zip(_standsAt))
            beaker.Node.MoveLocalYTo(y, ClearingSeconds).Ease(Ease.InOutQuint);
        witch.State.PlayOnce("magic");
        SoundLoader.PlaySfxFromKey(MM641_SoundKey.mn415_done_3);
        foreach (var (potion, place) in Showing.Zip(places))
        {
            potion.Node.LocalPosition = new(place, 0);
            smoke.PlayOnce(potion.Node.Position + new Vector3(0, 100, 0));
        }
        await Pause(InCloud);
        PopUp(Showing.Select(static potion => potion.Node));
        await Pause(UntilSeen);
    }

    /// <summary>Where nothing is asked, one hears in the end how much each one was.</summary>
    private Task Tell(MeasuringGlass glass)
    {
        var amount = (int)MathF.Round(glass.Amount);
        glass.Scale!.Glow(amount);
        glass.Scale.Node.PunchScale(new Vector2(0.3f, 0), 0.5f);
        correct.PlayOnce(glass.LevelOf(glass.Amount));
        return comparison.Length > 0 ? Task.CompletedTask : Say(LevelOf(amount));
    }

    private static string LevelOf(int amount) => s_levels[amount - 1];

    /// <summary>The glasses go down, and make room for whoever appears.</summary>
    private Task Clear()
    {
        foreach (var potion in Showing)
            potion.Node.ExFadeActive(false, ClearingSeconds);
        return Task.WhenAll(beakers.Select(beaker => beaker.Node.MoveLocalYTo(OutOfSight, ClearingSeconds).Ease(Ease.InOutQuint).Finished(Visit)));
    }

    /// <summary>All potions are measured, so the spell works.</summary>
    private async Task Conjure()
    {
        witch.State.PlayOnce("magic");
        await Pause(0.6f);
        SoundLoader.PlaySfxFromKey(MM641_SoundKey.Surprise);
        smoke.PlayOnce(surprise.Node.Position + new Vector3(0, 60, 0));
        PopUp(surprise.Node);
        surprise.State.Set(0, "jump", loop: true);
        SoundLoader.PlaySfxFromKey(MM641_SoundKey.mn417_stageclear_2);
        await Task.WhenAll(Say(MM641_SoundKey.Works), Pause(1.8f));
    }
}
