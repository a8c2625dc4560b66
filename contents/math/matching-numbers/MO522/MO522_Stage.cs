namespace Tovana.Contents.Math.MO522.Scripts;

/// <summary>The child packs two kinds of things into two boxes, and sees how many there are of each, and of both.</summary>
public sealed class MO522_Stage : StageBase
{
    private const float Beat = 0.8f, RideSeconds = 2.2f, Ride = 1900;

    public MO522_Side left = null!, right = null!;
    public MO522_DragObject[] things = [];
    public Belt conveyor = null!;

    /// <summary>The number of all things, between the boxes.</summary>
    public Node centerNum = null!;

    /// <summary>The key of the task.</summary>
    public string task = "";

    protected override async Task Run()
    {
        foreach (var thing in things)
        {
            thing.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO522_SoundKey.mo503_03_touch);
            thing.Dropped += drop => Judge(thing, drop);
        }
        await Pause(0.6f);
        if (IsFirstStage)
            await Explain(MO522_SoundKey.kr_mo522_na3_01, left.Node, right.Node);
        await Say(task);
        if (IsFirstStage)
            await ShowNextMove(Visit);
        OpenTurn();
    }

    private void Judge(MO522_DragObject thing, Drop drop)
    {
        if (drop.IsRight)
        {
            Interact!.CanInteract = false;
            Hit();
            Pack(thing, thing.isLeft ? left : right).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(drop.Place is null ? MO522_SoundKey.mo523_02_back_02_01 : MO522_SoundKey.wrong);
        if (drop.Place is null)
            return;
        (thing.isLeft ? right : left).character.State.PlayOnce("wrong");
        MissAndHelp();
    }

    private async Task Pack(MO522_DragObject thing, MO522_Side side)
    {
        await Pause(0.3f);
        thing.things.Untie();
        foreach (var one in thing.things.Items)
        {
            SoundLoader.PlaySfxFromKey(MO522_SoundKey.MM413_pluck_4);
            side.Pack(one);
            await Pause(MathF.Max(Beat, SpokenNumber.Say(side.Packed)));
        }
        if (side.IsFull)
        {
            SoundLoader.PlaySfxFromKey(MO522_SoundKey.mn618_cutobject_1);
            side.character.State.PlayOnce("correct");
            await side.box.Close();
        }
        if (left.IsFull && right.IsFull)
            await Finish();
        else
            Interact!.CanInteract = true;
    }

    private async Task Finish()
    {
        await Explain($"{left.count} + {right.count} = {left.count + right.count}", left.counter.Node.Parent!, right.counter.Node.Parent!, centerNum);
        SoundLoader.PlaySfxFromKey(MO522_SoundKey.mo522_conveyor);
        left.character.State.Set(0, "clear", loop: true);
        right.character.State.Set(0, "clear", loop: true);
        // All ride away together, so that no box passes before a friend.
        foreach (var side in new[] { left, right })
        {
            conveyor.Carry(side.box.Node);
            conveyor.Carry(side.character.Node);
        }
        await conveyor.Run(Ride, RideSeconds);
        await Say(MO522_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }
}
