namespace Tovana.Contents.Math.MO522.Scripts;

/// <summary>The child takes two kinds of things to where they are packed, and sees how many there are of each, and of both.</summary>
public sealed class MO522_Stage : StageBase
{
    private const float PackSeconds = 1, BoxSeconds = 0.5f, HeapInHand = 0.7f;

    public MO522_Side left = null!, right = null!;
    public MO522_DragObject[] things = [];

    /// <summary>The number of all things, between the boxes.</summary>
    public Node centerNum = null!;

    /// <summary>The key of the task.</summary>
    public string task = "";

    /// <summary>What the child still has to bring. It lies on a ground of its own as long as it can be taken.</summary>
    private IEnumerable<MO522_DragObject> Loose => things.Where(static thing => thing.Place is null);

    /// <summary>The pictures on the boxes tell where all belongs: the hand gives nothing away.</summary>
    protected override bool RepeatsExample => true;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var thing in things)
        {
            thing.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO522_SoundKey.mo503_03_touch);
            if (thing.things.Items.Count > 1)
                thing.ChangesInHand(HeapInHand);
            else
                thing.OnBeginDragEvent += (_, _) => thing.things.Untie();
            // Whoever only touches it, or brings it back, has untied it, too.
            thing.CameHome += () => thing.things.Tie();
            thing.Dropped += drop => Judge(thing, drop);
        }
        await Pause(1);
        foreach (var thing in things)
            thing.things.Tie();
        TellAndAsk(IsFirstStage ? MO522_SoundKey.kr_mo522_na3_01 : "", task);
        if (IsFirstStage)
            ShowHow();
    }

    protected override void OnCreate()
    {
        foreach (var thing in things)
            thing.things.Untie(0);
    }

    private void Judge(MO522_DragObject thing, Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            Pack(thing, thing.isLeft ? left : right).Forget();
            return;
        }
        var other = thing.isLeft ? right : left;
        SoundLoader.PlaySfxFromKey(MO522_SoundKey.wrong);
        SoundLoader.PlaySfxFromKey(MO522_SoundKey.mo523_02_back_02_01);
        other.character.State.PlayOnce("wrong");
        MissAndReply(drop, _ => WhyNot(other)).Forget();
    }

    /// <summary>The key of what is said when something doesn't belong there. A side is full when its last box has left.</summary>
    private static string WhyNot(MO522_Side side) => side.IsFull ? MO522_SoundKey.AllPacked : side.isFor;

    /// <summary>Nothing else can be taken until all is counted.</summary>
    private async Task Pack(MO522_DragObject thing, MO522_Side side)
    {
        CloseTurn();
        foreach (var other in Loose)
            other.things.Untie();
        var isHeap = thing.things.Items.Count > 1;
        if (isHeap)
        {
            side.sign.PopUp();
            foreach (var one in thing.things.Items)
                one.ScaleTo(HeapInHand, 0.5f);
        }
        await Pause(0.3f);
        thing.things.Untie();
        foreach (var one in thing.things.Items)
        {
            if (isHeap)
                SoundLoader.PlaySfxFromKey(MO522_SoundKey.MM413_pluck_4);
            await side.Take(one);
            if (!isHeap)
                SoundLoader.PlaySfxFromKey(MO522_SoundKey.mn618_cutobject_2);
            side.Count();
            await Pause(MathF.Max(PackSeconds, SpokenNumber.Say(side.Packed)));
            SoundLoader.PlaySfxFromKey(MO522_SoundKey.mo522_short_conveyor);
            side.SendOff();
            await Pause(BoxSeconds);
            if (!side.IsFull)
                side.BringNextBox();
            await Pause(BoxSeconds);
        }
        if (side.IsFull)
        {
            SoundLoader.PlaySfxFromKey(MO522_SoundKey.mn618_cutobject_1);
            Burst(side.counter.Node);
            if (!isHeap)
                side.sign.PopUp();
            side.character.State.PlayOnce("correct");
        }
        if (left.IsFull && right.IsFull)
            await Finish();
        else
        {
            foreach (var other in Loose)
                other.things.Tie();
            ReopenTurn();
        }
    }

    private async Task Finish()
    {
        await Explain($"{left.Packed + right.Packed} = {left.Packed} + {right.Packed}", centerNum, left.counter.Node.Parent!, right.counter.Node.Parent!);
        await Pause(1.5f);
        foreach (var side in new[] { left, right })
            side.character.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MO522_SoundKey.mn603_xmas);
        await Pause(1.5f);
        CompleteStage();
    }
}
