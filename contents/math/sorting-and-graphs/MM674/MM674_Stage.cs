namespace Tovana.Contents.Math.MM674;

/// <summary>The clothes of a witch go into their wardrobes. Then one hears where there are most, and where there are fewest.</summary>
public sealed class MM674_Stage : StageBase
{
    private const float Outside = 500, EnterSeconds = 2, UntilSlide = 1.4f, MagicSeconds = 1.6f, FadeSeconds = 0.8f;

    /// <summary>How long things fly by magic, and when the child has touched them.</summary>
    private const float SlowFlight = 2.5f, TouchFlight = 2;

    public SkeletonRenderer witch = null!;
    public IReadOnlyList<MM674_Chiffonier> chiffoniers = [];

    /// <summary>What the witch tidies up by magic, and what is left to the child.</summary>
    public IReadOnlyList<MM674_Item> smallItems = [], items = [];

    private static readonly (string Counts, string Most)[] s_answers =
    [
        (MM674_SoundKey.kr_mm674_na2_04, MM674_SoundKey.kr_mm674_na2_05),
        (MM674_SoundKey.kr_mm674_na2_07, MM674_SoundKey.kr_mm674_na2_08),
        (MM674_SoundKey.kr_mm674_na2_09, MM674_SoundKey.kr_mm674_na2_10),
    ];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var item in items)
        {
            item.Dropped += OnEndDrag;
            item.Tapped += _ => OnTouchItem(item);
        }
        if (IsFirst)
        {
            await Enter();
            await Task.WhenAll(Say(MM674_SoundKey.kr_mm674_ch_fe_03_1), Magic());
        }
        else
        {
            await Pause(1);
        }
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.ld409_01_explode);
        foreach (var wardrobe in chiffoniers)
            wardrobe.Open();
        await Pause(0.6f);
        if (IsFirst)
            foreach (var wardrobe in chiffoniers)
                wardrobe.Node.Pulse(1.05f, 1, times: 2);
        else
            await TidySmallItems();
        GiveTask(IsFirst ? MM674_SoundKey.kr_mm674_na2_03 : MM674_SoundKey.kr_mm674_na2_06, [.. chiffoniers.Select(static wardrobe => wardrobe.Row.Icon)]);
        foreach (var item in items)
            Twinkle(item.Node.Position);
        await Wait.Until(() => chiffoniers.All(static wardrobe => !wardrobe.Place.IsFree), Visit);
        CloseTurn();
        witch.State.Set(0, "correct", loop: true);
        await Pause(1);
        await Conclude();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var item in IsFirst ? [] : items)
            item.Node.IsSwitchedOn = false;
    }

    private bool IsFirst => smallItems.Count == 0;

    private async Task Enter()
    {
        witch.Node.LocalPosition -= new Vector3(Outside, 0, 0);
        var coming = witch.GoBy(Outside, Gait.Walk, Visit, EnterSeconds);
        await Pause(UntilSlide);
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0161_01_slideup_all);
        await coming;
        await Say(MM674_SoundKey.kr_mm674_na2_02);
        await Say(MM674_SoundKey.kr_mm674_ch_fe_01_1);
    }

    private Task Magic()
    {
        witch.State.PlayOnce("magic");
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0761_cloth5_5);
        return Pause(MagicSeconds);
    }

    /// <summary>The witch shows how it is done, and then there are larger things.</summary>
    private async Task TidySmallItems()
    {
        await Pause(1);
        SoundLoader.PlayFromKey(MM674_SoundKey.kr_mm674_ch_fe_03_2);
        // A spell for each kind.
        foreach (var kind in smallItems.GroupBy(static item => item.home))
        {
            await Magic();
            await Task.WhenAll(kind.Select(async item =>
            {
                await Pause(Game.Random.Range(0.2f, 0.7f));
                await Fly(item, SlowFlight);
            }));
            await Pause(1);
        }
        await Magic();
        foreach (var item in items)
            item.Node.ExFadeActive(true, FadeSeconds);
        await Pause(1);
    }

    private async Task Fly(MM674_Item item, float seconds)
    {
        Twinkle(item.Node.Position);
        item.Node.Effect(Particles.FairyDust, "trail", order: 70).PlayOnce(seconds: seconds);
        var (start, way) = (item.Node.Position, item.home.Middle - item.Node.Position);
        // In a high bow.
        var bow = start + (0.3f * way) + (0.4f * MathF.CopySign(1, way.X) * new Vector3(-way.Y, way.X, 0));
        await item.Node.MoveAlong(Route.Smooth(start, bow, item.home.Middle), seconds).Ease(Ease.OutQuad).Finished(Visit);
        item.Settle(item.home.Place);
    }

    private void Twinkle(Vector3 at) => Node.Effect(Particles.SmallTwinkle, order: 80).PlayOnce(at);

    /// <summary>Whatever is touched flies home, and the child can touch the next thing meanwhile.</summary>
    private void OnTouchItem(MM674_Item item)
    {
        item.Enabled = false;
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0161_06_ding01_03);
        Cheer();
        Fly(item, TouchFlight).Forget();
    }

    private void OnEndDrag(Drop drop)
    {
        if (!drop.IsRight)
        {
            MissAndHelp(MM674_SoundKey.c0462_14_boing, witch, drop.Place is null ? MM674_SoundKey.Beside : MM674_SoundKey.Wrong);
            return;
        }
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0161_06_ding05_03);
        Twinkle(drop.Piece.Node.Position);
        Cheer();
    }

    private void Cheer()
    {
        Hit();
        witch.State.PlayOnce("correct");
    }

    private async Task Conclude()
    {
        var (counts, most) = s_answers[Index];
        await Explain(counts, [.. chiffoniers.Select(static wardrobe => wardrobe.Row.Node)]);
        await Pause(0.5f);
        var sorted = chiffoniers.OrderByDescending(static wardrobe => wardrobe.Place.Room).ToArray();
        await Explain(most, IsFirst ? [sorted[0].Node] : [sorted[0].Node, sorted[^1].Node]);
        await (IsLastStage ? Say(MM674_SoundKey.kr_mm674_ch_fe_02) : Pause(1));
    }
}
