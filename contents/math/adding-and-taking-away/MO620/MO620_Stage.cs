namespace Tovana.Contents.Math.MO620;

/// <summary>A friend eats as many fruits as it wants, and the rest is counted.</summary>
public sealed class MO620_Stage : AskingStage
{
    /// <summary>The parts of the sum that are fruits at first.</summary>
    public const int All = 0, Eaten = 2;

    private const float FarAway = 1500, WayOut = 1850, WalkSeconds = 1.2f, HungrySeconds = 1.5f, BiteSeconds = 1.3f, LookSeconds = 0.5f, NumberSeconds = 0.6f, CloseSeconds = 0.5f, CountSeconds = 0.5f;

    /// <summary>In so many stages one is told what the sum is about.</summary>
    private const int Introduced = 2;

    private const int Rest = 4;

    public SkeletonRenderer character = null!;
    public LoosePiece[] fruits = [];

    /// <summary>What a fruit that is taken leaves behind.</summary>
    public Node[] shadows = [];

    /// <summary>Where the friend takes them.</summary>
    public DropPlace mouth = null!;

    /// <summary>The key of what the friend says when it has eaten.</summary>
    public string full = "";

    /// <summary>How many the friend wants.</summary>
    public Node bubble = null!;

    /// <summary>"5 - 2 = 3".</summary>
    public Formula formula = null!;
    public ParticleSystem clear = null!;

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override bool BeginsWithExample => IsFirstStage;

    protected override async Task Run()
    {
        await Walk(FarAway);
        await Pause(0.3f);
        // One sees and hears how hungry it is.
        SoundLoader.PlaySfxFromKey(MO620_SoundKey.mn408_02_stomach_02);
        character.State.PlayOnce("wrong");
        await Pause(HungrySeconds);
        SoundLoader.PlaySfxFromKey(MO620_SoundKey.Pop);
        PopUp([bubble, .. fruits.Select(static fruit => fruit.Node), .. shadows]);
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        formula.Ask(Rest);
        bubble.IsSwitchedOn = formula.Node.IsSwitchedOn = false;
        foreach (var thing in fruits.Select(static fruit => fruit.Node).Concat(shadows))
            thing.IsSwitchedOn = false;
        character.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
        foreach (var fruit in fruits)
        {
            fruit.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MO620_SoundKey.Touch);
                // It can hardly wait.
                character.State.Set(0, "stay", loop: true);
            };
            fruit.OnEndDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MO620_SoundKey.mn509_02_objectdrop);
                character.State.Set(0, "idle", loop: true);
            };
            fruit.Dropped += drop => Judge(fruit, drop.IsRight);
        }
    }

    private Task Walk(float way) => character.GoBy(way, Gait.Run, Visit, WalkSeconds);

    private void Judge(LoosePiece fruit, bool isRight)
    {
        if (isRight)
        {
            Hit();
            Eat(fruit).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO620_SoundKey.mo523_02_back_02_01);
        MissAndHelp(MO620_SoundKey.mn408_02_stomach_02, character, MO620_SoundKey.Missed);
    }

    private async Task Eat(LoosePiece fruit)
    {
        Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MO620_SoundKey.Munch);
        var said = SpokenNumber.Say(mouth.Pieces.Count);
        character.State.PlayOnce("eat");
        fruit.Node.ScaleTo(0, BiteSeconds / 2).After(0.25f);
        await Pause(said);
        // Each friend has a call of its own for the first bite.
        await Pause(MathF.Max(BiteSeconds - said, mouth.Pieces.Count == 1 ? character.Call(Cry.Yummy) : 0));
        // What it leaves behind shows how many are gone.
        SoundLoader.PlaySfxFromKey(MO620_SoundKey.OnGlass);
        shadows[Array.IndexOf(fruits, fruit)].PopUp();
        if (mouth.IsFree)
        {
            character.State.PlayOnce("smile");
            ReopenTurn();
        }
        else
            await Finish();
    }

    /// <summary>The fruits of the sum become numbers as they are named.</summary>
    private async Task AskForRest()
    {
        var seconds = SoundLoader.PlayFromKey(MO620_SoundKey.Left[Index]);
        foreach (var part in new[] { All, Eaten })
        {
            await Pause(NumberSeconds);
            formula.Show(part);
            formula.Parts[part].Pulse(1.4f);
        }
        await Pause(seconds - (2 * NumberSeconds));
    }

    private async Task Finish()
    {
        CloseTurn();
        character.State.PlayOnce("correct");
        await Say(full);
        bubble.Pulse(1.2f, 2 * CloseSeconds);
        await Pause(2 * CloseSeconds);
        bubble.ScaleTo(0, CloseSeconds);
        await Pause(2 * CloseSeconds);
        SoundLoader.PlaySfxFromKey(MO620_SoundKey.Pop);
        PopUp(formula.Node);
        if (Index < Introduced)
            await Say(MO620_SoundKey.Narration2);
        await Pause(LookSeconds);
        await AskForRest();
        await CountAloud([.. fruits.Where(static fruit => fruit.Place is null).Select(static fruit => fruit.Node)], apart: CountSeconds);
        await Pause(CountSeconds);
        formula.Show(Rest);
        await formula.Read(Visit);
        character.State.Set(0, "clear", loop: true);
        clear.PlayOnce();
        foreach (var thing in fruits.Select(static fruit => fruit.Node).Concat(shadows))
            thing.ScaleTo(0, CloseSeconds);
        RingOut(MO620_SoundKey.StageClear).Forget();
        await Pause(1);
        await Pause(character.Call(Cry.Thanks));
        await Walk(WayOut);
        await Pause(1);
        CompleteStage();
    }
}
