namespace Tovana.Contents.Math.MM675;

/// <summary>The child reads the graph: it brings each number to its animal, and finds those of which there are most, or fewest.</summary>
public sealed class MM675_CardStage : CustomShareDataStage<MM675_ShareData>
{
    public Graph graph = null!;
    public IReadOnlyList<MM675_ObjectCard> objectCards = [];
    public IReadOnlyList<LoosePiece> numberCards = [];

    private static readonly (string Task, string Question, string Wrong, string Answer)[] s_narrations =
    [
        (MM675_SoundKey.kr_mm675_na2_23, MM675_SoundKey.kr_mm675_na2_19_1, MM675_SoundKey.Longer, MM675_SoundKey.kr_mm675_na2_26),
        (MM675_SoundKey.LastTask, MM675_SoundKey.kr_mm675_na2_20, MM675_SoundKey.Shorter, MM675_SoundKey.kr_mm675_na2_27),
    ];

    private MM675_ObjectCard Right => objectCards.First(card => card.bar == (IsLastStage ? graph.Shortest : graph.Longest));

    private (string Task, string Question, string Wrong, string Answer) Lines => s_narrations[Index - 4];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var card in numberCards)
        {
            card.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0161_07_bigfinger);
            card.Dropped += OnEndDragNumberCard;
        }
        foreach (var bar in graph.Bars)
            bar.FillAll();
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.mn509_15_slidingup);
        await graph.Rise(2);
        // The first time one hears what the numbers are for, and then they come.
        var isNew = Index == 4;
        if (isNew)
        {
            await Say(Lines.Task);
            await Pause(0.5f);
        }
        foreach (var card in numberCards)
            card.Node.ExFadeActive(true, 0.8f);
        if (isNew)
            OpenTurn(Lines.Task);
        else
            GiveTask(Lines.Task);
    }

    protected override void OnCreate()
    {
        foreach (var card in numberCards)
            card.Node.IsSwitchedOn = false;
    }

    private void OnEndDragNumberCard(Drop drop)
    {
        var card = objectCards.FirstOrDefault(card => card.sign == drop.Place);
        if (card is null || !drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0462_14_boing);
            card?.bar.Node.Pulse(1.06f, 0.5f, 2);
            MissAndHelp();
            SoundLoader.PlayFromKeyIfNonePlaying(card is null ? Lines.Task : MM675_SoundKey.ReadBar);
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0262_11_possitive);
        customShareData.largeCorrectParticle.PlayOnce(card.Node.Position);
        card.animal.State.Set(0, "correct", loop: true);
        if (objectCards.All(static card => !card.sign.IsFree))
            Ask().Forget();
    }

    private async Task Ask()
    {
        CloseTurn();
        shareData!.MindSet!.Reset();
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0362_10_success_02);
        await Say(MM675_SoundKey.kr_mm401_na2_03);
        foreach (var card in objectCards)
            card.animal.State.Set(0, "idle", loop: true);
        // From now on a touch is meant for the animal, also where its number lies.
        foreach (var number in numberCards)
            number.Node.Get<Collider>()!.Enabled = false;
        BeginTask(Lines.Question, [.. numberCards.Select(static number => number.Node)]);
        await Find([.. objectCards.Select(static card => card.Node)], isRight: touched => touched == Right.Node, why: _ => Lines.Wrong, react: touched =>
        {
            SoundLoader.PlaySfxFromKey(MM675_SoundKey.WrongAnimal);
            objectCards.First(card => card.Node == touched).animal.State.PlayOnce("wrong");
        });
        await Finish();
    }

    private async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.c0262_11_possitive);
        customShareData.clearParticle.PlayOnce(Right.Node.Position);
        Right.animal.State.Set(0, "correct", loop: true);
        await Pause(1.5f);
        await Explain(Lines.Answer, Right.bar.Node);
        await Pause(0.6f);
        CompleteStage();
    }
}
