namespace Tovana.Contents.Math.MM674;

/// <summary>The clothes of a witch go into their wardrobes. Then one hears where there are most, and where there are fewest.</summary>
public sealed class MM674_Stage : StageBase
{
    private const float FlightSeconds = 1.2f, Outside = 500;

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
            await Enter();
        await Magic(IsFirst ? MM674_SoundKey.kr_mm674_ch_fe_03_1 : MM674_SoundKey.kr_mm674_ch_fe_03_2);
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.ld409_01_explode);
        foreach (var wardrobe in chiffoniers)
            wardrobe.Open();
        await Pause(0.6f);
        if (!IsFirst)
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
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0161_01_slideup01);
        witch.GoBy(Outside, Gait.Walk, Visit).Forget();
        await Say(MM674_SoundKey.kr_mm674_na2_02);
    }

    private async Task Magic(string spell)
    {
        witch.State.PlayOnce("magic");
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0561_fairy_04);
        await Say(spell);
    }

    /// <summary>The witch shows how it is done, and then there are larger things.</summary>
    private async Task TidySmallItems()
    {
        // A spell for each kind.
        foreach (var (i, kind) in smallItems.GroupBy(static item => item.home).Index())
        {
            if (i > 0)
            {
                witch.State.PlayOnce("magic");
                SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0561_fairy_04);
                await Pause(0.4f);
            }
            await Task.WhenAll(kind.Select((item, after) => Fly(item, after * 0.3f)));
        }
        await Pause(0.4f);
        witch.State.PlayOnce("magic");
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0561_fairy_04);
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0761_cloth5_5);
        foreach (var item in items)
            item.Node.PopUp();
    }

    private async Task Fly(MM674_Item item, float after)
    {
        await Pause(after);
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0161_06_ding01_03);
        Twinkle(item.Node.Position);
        LeaveTrail(item);
        await TrovikTweenPresets.Comeback(item.Node, item.home.Middle, FlightSeconds).Finished(Visit);
        item.Settle(item.home.Place);
    }

    private void Twinkle(Vector3 at) => Node.Effect(Particles.SmallTwinkle, order: 80).PlayOnce(at);

    private static void LeaveTrail(MM674_Item item) => item.Node.Effect(Particles.FairyDust, "trail", order: 70).PlayOnce(seconds: FlightSeconds);

    private void OnTouchItem(MM674_Item item)
    {
        LeaveTrail(item);
        item.Settle(item.home.Place);
        OnCorrect(item);
    }

    private void OnEndDrag(Drop drop)
    {
        if (drop.IsRight)
            OnCorrect((MM674_Item)drop.Piece);
        else
            MissAndHelp(MM674_SoundKey.c0462_14_boing, witch, drop.Place is null ? MM674_SoundKey.Beside : MM674_SoundKey.Wrong);
    }

    private void OnCorrect(MM674_Item item)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.c0161_06_ding01_03);
        Twinkle(item.home.Middle);
        witch.State.PlayOnce("correct");
    }

    private async Task Conclude()
    {
        var (counts, most) = s_answers[Index];
        await Explain(counts, [.. chiffoniers.Select(static wardrobe => wardrobe.Row.Node)]);
        await Pause(0.5f);
        var sorted = chiffoniers.OrderByDescending(static wardrobe => wardrobe.Place.Room).ToArray();
        await Explain(most, IsFirst ? [sorted[0].Node] : [sorted[0].Node, sorted[^1].Node]);
        if (IsLastStage)
            await Say(MM674_SoundKey.kr_mm674_ch_fe_02);
        await Pause(0.5f);
    }
}
