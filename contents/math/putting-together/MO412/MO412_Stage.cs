/*
 * Plays one meal with two plates that come one after the other. OnCreate hides the total, the
 * plates and the wishes; Run rings the bell, shows the total and brings the first plate; GoOn
 * brings the second, and Finish explains the sum, lets both eat and sends them off. Whether a
 * plate is switched on is the state that all this hangs on, because MayTake asks for nothing else.
 * The shares must come as Vezez, then Vezo.
 */
namespace Tovana.Contents.Math.MO412;

/// <summary>Vezez gets as many as he asks for. Then Vezo's plate comes, and takes what is left.</summary>
public sealed class MO412_Stage : SharingStage
{
    private const float Away = 1788, LeaveSeconds = 3, SecondsToRead = 2.2f;

    /// <summary>How each of them says thank you, by turns.</summary>
    private static readonly string[]
        s_vezez = [MO412_SoundKey.kr_mo409_pc_01_b, MO412_SoundKey.Lovely, MO412_SoundKey.Hungry],
        s_vezo = [MO412_SoundKey.kr_mo412_mn_01_b, MO412_SoundKey.MyFavourite, MO412_SoundKey.ForMe];

    public Node bell = null!;

    protected override (string Taken, string Back, string Lies) Sounds => (MO412_SoundKey.mo503_03_touch, MO412_SoundKey.mo523_02_back_02_01, MO412_SoundKey.mn509_02_objectdrop);

    private Share Vezez => shares[0];

    private Share Vezo => shares[1];

    protected override void OnCreate()
    {
        base.OnCreate();
        total.IsSwitchedOn = false;
        foreach (var share in shares)
            (share.Node.IsSwitchedOn, share.Sign.IsSwitchedOn) = (false, false);
        // This replaces the number that the scene wrote on the sign, so that the rest has to be
        // found out. Welcome writes it back once his plate is full.
        Vezo.number.Text = "?";
    }

    /// <summary>
    /// Until GoOn switches Vezo's plate on, only Vezez can be given anything. Whether a plate still
    /// has room is not decided here.
    /// </summary>
    protected override bool MayTake(Share share) => share.Node.IsSwitchedOn;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(MO412_SoundKey.Bell);
        bell.Pulse(1.2f);
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(MO412_SoundKey.mn607_09_whoosh);
        total.ExFadeActive(true, 0.25f);
        total.PopUp(0.25f);
        // As long as the total takes to appear, so that the first plate comes after it and not
        // together with it.
        await Pause(0.25f);
        Bring(Vezez);
        GiveTask(task, Vezez.Sign, Vezez.Sign);
    }

    protected override Task GoOn(Share full)
    {
        Bring(Vezo);
        // The task is replaced before it is asked, so that the field holds the question about
        // Vezo's plate from here on.
        task = MO412_SoundKey.kr_mo412_na_02_b;
        // Six meals share three phrases, so the index wraps: the fifth meal has index 4, and 4 % 3
        // = 1 picks the second one. Finish picks Vezo's phrase in the same way.
        TellAndAsk(s_vezez[Index % s_vezez.Length], task, Vezo.Sign, Vezo.Sign);
        return Task.CompletedTask;
    }

    protected override void Welcome(LoosePiece piece, Share share)
    {
        base.Welcome(piece, share);
        // The question mark stays until the last piece is there. With a wish of 2, the first melon
        // changes nothing, and the second turns the sign into "2".
        if (share == Vezo && share.IsFull)
            share.number.Text = $"{share.Count}";
    }

    /// <summary>Vezo waits without a plate until Vezez has enough: what is laid before him comes too early.</summary>
    protected override void Refuse(Drop drop)
    {
        // The hint about Vezo is added to the usual answer. It compares only X with the left edge
        // of his figure, so the height at which the food is let go makes no difference.
        base.Refuse(drop);
        if (!MayTake(Vezo) && drop.Piece.Node.ExGetSeenMiddle().X > Vezo.friend!.Bounds.Left)
            SoundLoader.PlayFromKey(MO412_SoundKey.VezoLater);
    }

    protected override async Task Finish()
    {
        await Say(s_vezo[Index % s_vezo.Length]);
        await Explain(sum, total, Vezez.Sign, Vezo.Sign);
        // The finished sum stays for a while before the food, which shows the numbers, shrinks
        // away.
        await Pause(SecondsToRead);
        SoundLoader.PlaySfxFromKey(MO412_SoundKey.Eat);
        foreach (var piece in pieces)
            piece.Node.ScaleTo(0, 0.4f);
        foreach (var share in shares)
            share.friend!.State.PlayOnce("eat");
        await Pause(1.5f);
        total.ExFadeActive(false, 0.3f);
        foreach (var share in shares)
        {
            share.Sign.IsSwitchedOn = false;
            // Both get the same signed distance, so they walk the same way and keep their gap.
            // Nobody waits for the walk here, and it is silent because Steps plays the footsteps.
            share.friend!.GoBy(Away, Gait.Walk, Visit, LeaveSeconds, isHeard: false).Forget();
        }
        // Three steps of 0.4 seconds take 1.2 seconds, so the closing sound starts while the
        // friends are still on their 3 seconds of way.
        await Steps();
        await RingOut(MO412_SoundKey.mn401_02_stageclear);
    }

    /// <summary>A plate and a wish appear.</summary>
    private static void Bring(Share share)
    {
        SoundLoader.PlaySfxFromKey(MO412_SoundKey.mm406_12_question);
        share.Node.ExFadeActive(true, 0.3f);
        share.Sign.ExFadeActive(true, 0.3f);
    }

    private async Task Steps()
    {
        for (var i = 0; i < 3; i++)
        {
            await Pause(0.4f);
            SoundLoader.PlaySfxFromKey(MO412_SoundKey.mo440_03_footstepsingle);
        }
    }
}
