/*
 * Plays one round in two parts: first the puppets go onto the fingers, then the ticket with their
 * sum is found. OnCreate hides signs and puppets and lowers the puppets; Run opens the curtain and
 * raises them; Welcome ties each puppet to a fingertip; Finish brings the tickets and waits for
 * the right one before Applaud closes the play. Shares and hands must have the same order, and
 * total must be one of the tickets.
 */
namespace Tovana.Contents.Math.MO413;

/// <summary>A play: every raised finger gets a puppet, and the child finds the ticket that says how many they are.</summary>
public sealed class MO413_Stage : SharingStage
{
    private const float TicketsApart = 290, CurtainSeconds = 2, RiseSeconds = 0.5f, BelowShelf = 300, SumSeconds = 3.5f, DanceSeconds = 0.75f;

    /// <summary>Between the hands, where the right ticket ends.</summary>
    private static readonly Vector2 s_middle = new(0, -130);

    public StageCurtain curtain = null!;

    /// <summary>The left and the right one.</summary>
    public CountingHand[] hands = [];

    public AnswerRow answers = null!;
    public Node[] tickets = [];

    /// <summary>Those that say how many puppets one of the hands has.</summary>
    public Node[] oneHand = [];
    public ParticleSystem confetti = null!;

    protected override (string Taken, string Back, string Lies) Sounds => (MO413_SoundKey.Touch, MO413_SoundKey.Back, MO413_SoundKey.ObjectDrop);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var hidden in shares.Select(static share => share.Sign).Concat(pieces.Select(static puppet => puppet.Node)))
            hidden.IsSwitchedOn = false;
        foreach (var puppet in pieces)
        {
            // Lowered by the same distance that Run raises them, so they end where the scene put
            // them.
            puppet.Node.LocalPosition -= new Vector3(0, BelowShelf, 0);
            puppet.OnBeginDragEvent += (_, _) => puppet.Node.PunchScale();
        }
        // The right ticket is known by being the very node held in total, not by reading its
        // number.
        answers.Set(tickets, TicketsApart, ticket => ticket == total);
    }

    protected override async Task Run()
    {
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.SlidingUp);
        // Goes on when the last of the three is over, so that puppets never rise behind a closed
        // curtain; the pause makes it 2 seconds at least.
        await Task.WhenAll(Say(IsFirstStage ? MO413_SoundKey.Narration1 : ""), curtain.Open(), Pause(CurtainSeconds));
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.SelectOpen);
        foreach (var puppet in pieces)
        {
            puppet.Node.IsSwitchedOn = true;
            puppet.Node.MoveBy(new(0, BelowShelf), RiseSeconds).Ease(Ease.OutQuad);
        }
        await Pause(RiseSeconds);
        GiveTask(task, [.. hands.Select(static hand => hand.Node)]);
    }

    protected override void Refuse(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.Fail);
        // Without a place the puppet was let go beside both hands, and the words about a full hand
        // would make no sense.
        if (drop.Place is not null)
            SoundLoader.PlayFromKey(MO413_SoundKey.Full);
    }

    /// <summary>From now on the puppet moves with its finger.</summary>
    protected override void Welcome(LoosePiece piece, Share share)
    {
        var hand = hands[Array.IndexOf(shares, share)];
        // The puppet is already counted here, so the first one gets 1 - 1 = finger 0. As a child
        // of the tip it is carried along when the hand wiggles.
        piece.Node.SetParent(hand.Tip(share.place.Pieces.Count - 1));
        // Must follow the change of parent: zero now means the slant of the finger, not upright on
        // the stage.
        piece.Node.TurnLocalTo(0, 0.2f);
        if (!share.IsFull)
            return;
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.DragSuccess);
        PopUp(share.Sign);
        Burst(share.Sign);
        hand.Wiggle();
    }

    protected override async Task Finish()
    {
        await Pause(1.3f);
        shareData?.MindSet?.Reset();
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.SelectOpen);
        await answers.Rise();
        task = MO413_SoundKey.Question[Index];
        // Counted from the puppets on the hands, such as "2 + 3 = ?" in the last play.
        askedSum = $"{shares[0].place.Pieces.Count} + {shares[1].place.Pieces.Count} = ?";
        GiveTask(task, [.. shares.Select(static share => share.Sign)]);
        // Waits until the right ticket is found. The reaction answers a wrong one, with a special
        // hint when it shows only one hand's number, and then points to the right one.
        await Find(answers, react: ticket =>
        {
            SoundLoader.PlaySfxFromKey(MO413_SoundKey.Fail);
            if (oneHand.Contains(ticket))
                SoundLoader.PlayFromKey(MO413_SoundKey.OneHand);
            SwellForHelp(total);
        });
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.Success);
        await Applaud();
    }

    /// <summary>All puppets dance, and the curtain falls, unless the theatre closes anyway.</summary>
    private async Task Applaud()
    {
        await Pause(0.5f);
        total.MoveTo(s_middle, 1).Ease(Ease.OutBack);
        // The ticket moves for 1 second, so it has rested for half a second when it pulses.
        await Pause(1.5f);
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.SelectOpen);
        total.Pulse();
        await Pause(0.5f);
        Dance();
        await Pause(0.5f);
        // The pause keeps the sum in view for 3.5 seconds even if the explanation is shorter.
        await Task.WhenAll(Explain(sum, shares[0].Sign, shares[1].Sign, total), Pause(SumSeconds));
        // After the last play there is neither applause nor confetti here, and the curtain stays
        // open.
        if (IsLastStage)
            return;
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.Applause);
        confetti.PlayOnce();
        // Four dances of 0.75 seconds take 3 seconds. The curtain waits for both these and the
        // closing sound.
        await Task.WhenAll(RingOut(MO413_SoundKey.Clear), DanceOn());
        SoundLoader.PlaySfxFromKey(MO413_SoundKey.SlidingDown);
        await curtain.Close();
    }

    private async Task DanceOn()
    {
        for (var i = 0; i < 4; i++)
        {
            Dance();
            await Pause(DanceSeconds);
        }
    }

    private void Dance()
    {
        // Only the hands are moved; the puppets follow because they hang on the fingertips.
        foreach (var hand in hands)
            hand.Wiggle();
    }
}
