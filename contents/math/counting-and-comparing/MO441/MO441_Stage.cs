using Tovana.Contents.Math.MO441.Scripts;

namespace Tovana.Contents.Math.MO441;

/// <summary>The child finds two cards that make the number together, until no card is left.</summary>
public sealed class MO441_Stage : StageBase, IKnowsNextMoves
{
    /// <summary>What is said of a pair, by the number of its first card.</summary>
    private static readonly string[] s_sums = ["", MO441_SoundKey.kr_mo415_na_04_02, MO441_SoundKey.kr_mo502_na2_21, MO441_SoundKey.kr_mo422_na2_03];

    public SkeletonRenderer bimo = null!;

    /// <summary>What Bimo wants.</summary>
    public Node bubble = null!;

    public int answer;

    public MO441_Card[] cards = [];

    /// <summary>The key of the task.</summary>
    public string task = "";

    private MO441_Card? _first;

    private IEnumerable<MO441_Card> Free => cards.Where(static card => !card.IsPicked);

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!Interact!.CanInteract)
            return [];
        var wanted = _first ?? Free.FirstOrDefault();
        return _first is null ? Free.Take(1).Select(static card => new Move.Tap(card.Node))
            : Free.Where(card => card.cardVal + wanted!.cardVal == answer).Select(static card => new Move.Tap(card.Node));
    }

    protected override void OnCreate()
    {
        foreach (var card in cards)
        {
            card.Deselect();
            card.ClickPredicate += (_, _) => Interact!.CanInteractAndNotInteracting && !card.IsPicked;
            card.OnClick += (_, _) => Pick(card);
        }
    }

    private async Task Begin()
    {
        SoundLoader.PlaySfxFromKey(MO441_SoundKey.mn607_08_pop);
        await Explain(task, bubble);
        if (IsFirstStage)
        {
            foreach (var card in cards[..2])
            {
                SoundLoader.PlaySfxFromKey(MO441_SoundKey.mo503_03_touch);
                card.Select();
                await Pause(1);
            }
            await Pair(cards[0], cards[1]);
            await Say(MO441_SoundKey.kr_m_na_216_03_01);
        }
        OpenTurn();
    }

    private void Pick(MO441_Card card)
    {
        Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(MO441_SoundKey.mo503_03_touch);
        card.Select();
        if (_first is not { } first)
        {
            _first = card;
            bimo.State.PlayOnce("correct");
            SoundLoader.PlaySfxFromKey(MO441_SoundKey.ld409_03_success_01);
            return;
        }
        _first = null;
        if (first.cardVal + card.cardVal == answer)
        {
            Hit();
            Go(first, card).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO441_SoundKey.lc401_01_fail);
        bimo.State.PlayOnce("wrong");
        first.Deselect();
        card.Deselect();
        MissAndHelp();
    }

    private async Task Go(MO441_Card first, MO441_Card second)
    {
        Interact!.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
        await Pair(first, second);
        if (Free.Any())
        {
            OpenTurn();
            return;
        }
        bimo.State.Set(0, "clear", loop: true);
        await Say(MO441_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }

    /// <summary>Two cards that belong together fly to Bimo.</summary>
    private async Task Pair(MO441_Card first, MO441_Card second)
    {
        SoundLoader.PlaySfxFromKey(MO441_SoundKey.mn607_07_marimba);
        await Pause(0.4f);
        await Explain(s_sums[first.cardVal], first.Node, second.Node, bubble);
        SoundLoader.PlaySfxFromKey(MO441_SoundKey.mo503_01_clap01_02);
        bimo.State.PlayOnce("clear");
        foreach (var card in new[] { first, second })
        {
            card.Node.MoveTo(bimo.Node.Position + new Vector3(0, 150, 0), 0.6f).Ease(Ease.InQuad);
            card.Node.ScaleTo(0, 0.6f);
        }
        await Pause(0.7f);
    }
}
