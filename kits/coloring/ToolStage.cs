using Tovana.Common.Script.Manager.Sound;

namespace Tovana.Modules.Coloring;

/// <summary>
/// Things with numbers, and tools that paint certain numbers. The child takes a tool to a thing, or touches first the tool and then the thing. The
/// stage ends when all is painted.
/// </summary>
public abstract partial class ToolStage : StageBase
{
    /// <summary>So far from its place a tool is under way.</summary>
    private const float Away = 120;

    private const float SecondsToUse = 3;

    /// <summary>The number of each thing.</summary>
    public int[] numbers = [];
    public PaintTool[] tools = [];

    /// <summary>What the child has touched last, unless it has used it since.</summary>
    private PaintTool? _untried;

    protected PaintTool? Picked => Array.Find(tools, static tool => tool.IsPicked);

    /// <summary>How long a thing is painted.</summary>
    protected virtual float PaintSeconds => 1.7f;

    /// <summary>How long a brush works before its colour is seen. A crayon colours with its first stroke.</summary>
    protected virtual float BrushSeconds => 0;

    /// <summary>What is to be painted.</summary>
    protected abstract IReadOnlyList<Node> Things { get; }

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var (i, thing) in Things.Index())
        {
            thing.GetOrAdd<DropPlace>().Takes = dropped => !IsPainted(i) && dropped.Node.Get<PaintTool>() is { } tool && tool.Fits(numbers[i]);
            WhenTapped(thing, () => Touch(thing, i));
            thing.Add<PaintableThing>(one => one.isNext = () => !IsPainted(i) && Picked is { } tool && tool.Fits(numbers[i]));
        }
        foreach (var tool in tools)
        {
            tool.piece.Tapped += _ => Pick(tool);
            tool.piece.Dropped += drop => Judge(tool, drop);
        }
        await Tell();
    }

    protected override void OnCreate()
    {
        foreach (var thing in Things)
            thing.GetOrAdd<DropPlace>().Spot = null;
    }

    protected abstract bool IsPainted(int thing);

    protected abstract void Paint(int thing, Color color);

    /// <summary>Says what is painted: its number.</summary>
    protected virtual Task Name(int thing) => Pause(SpokenNumber.Say(numbers[thing]));

    /// <summary>Whether the number is heard before the thing is painted, and not meanwhile.</summary>
    protected virtual bool NamesFirst => false;

    /// <summary>What is seen and said while something is painted whose number was heard before.</summary>
    protected virtual Task Comment(int thing) => Task.CompletedTask;

    /// <summary>Whether it is a mistake, too, to touch something that has its colour already, when a tool is picked. To take one there always is.</summary>
    protected virtual bool IsOnceEnough => false;

    /// <summary>The key of what whoever misses all things hears; without it that is the end of the task.</summary>
    protected virtual string Missed => "";

    /// <summary>Says the task, and opens the child's turn.</summary>
    protected abstract Task Tell();

    /// <summary>Whether a tool is used up after one thing.</summary>
    protected abstract bool IsUsedUp { get; }

    /// <summary>Told of a tool that the child has picked with a touch. Putting it back sounds like any other touch.</summary>
    protected virtual void OnPick(PaintTool tool) { }

    /// <param name="thing">What got the wrong tool; null beside all things.</param>
    protected abstract void PlayWrong(int? thing);

    protected abstract void PlayBrush();

    /// <summary>Told of a tool that has painted, and lies in its place again.</summary>
    protected virtual void OnBack(PaintTool tool) { }

    /// <summary>All is painted.</summary>
    protected abstract Task Finish();

    /// <summary>Only one is picked; a second touch puts it back.</summary>
    private void Pick(PaintTool tool)
    {
        Interact!.ClickInteraction();
        if (tool.IsPicked)
        {
            tool.Pick(false);
            return;
        }
        Choose(tool);
        _untried = tool;
        OnPick(tool);
        AskForThing(tool).Forget();
    }

    /// <summary>Whoever has only touched a tool, and rests, may think that it paints by itself.</summary>
    private async Task AskForThing(PaintTool tool)
    {
        await SoundLoader.Quiet(Visit);
        await Pause(SecondsToUse);
        if (_untried == tool && Interact is { CanInteractAndNotInteracting: true } && !SoundManager.Instance.IsPlayingNar)
            AskShortly();
    }

    private void Choose(PaintTool tool)
    {
        _untried = null;
        if (tool.IsPicked)
            return;
        Picked?.Pick(false);
        tool.Pick(true);
    }

    /// <summary>Picks a tool that is under way, and not only when it is let go. A finger that only trembles picks it with its touch.</summary>
    /// <returns>Whether it wasn't picked before.</returns>
    protected bool Lift(PaintTool tool)
    {
        if (tool.IsPicked || Vector3.Distance(tool.Node.LocalPosition, tool.piece.Home) < Away)
            return false;
        Choose(tool);
        return true;
    }

    private void Touch(Node thing, int i)
    {
        var tool = Picked;
        // What is used up has to be chosen anew for each thing.
        if (tool is null && IsUsedUp)
            Fail(thing, i);
        else if (IsPainted(i) && !(IsOnceEnough && tool is not null))
        {
            thing.Pulse(1.1f, 0.6f);
            if (_untried is not null)
                SoundLoader.PlayFromKeyIfNonePlaying(Painted);
        }
        else if (tool is null)
            HintTools();
        else if (tool.Fits(numbers[i]) && !IsPainted(i))
            Paint(tool, i).Forget();
        else
        {
            Remember(tool, i);
            Fail(thing, i);
        }
    }

    /// <summary>Without a tool nothing can be painted. That is no mistake: they only say that they are there.</summary>
    private void HintTools()
    {
        SoundManager.Current?.CommonPlayFromKey(CommonSoundType.MN607_13_TOUCH, CommonSoundVolume.MN607_13_TOUCH);
        foreach (var tool in tools.Where(static tool => tool.Node.IsSwitchedOn))
            tool.look.Pulse(1.1f);
        TellOfTools();
    }

    /// <summary>Whoever paints with the finger alone hears what it takes.</summary>
    protected virtual void TellOfTools()
    {
        if (!SoundManager.Instance.IsPlayingNar)
            AskShortly();
    }

    /// <summary>The key of what whoever brings a tool to something hears that has its colour already.</summary>
    protected abstract string Painted { get; }

    private void Judge(PaintTool tool, Drop drop)
    {
        // Whoever has carried it may go on with touches.
        Choose(tool);
        var i = drop.Place is { } place ? Things.ToList().IndexOf(place.Node) : -1;
        if (drop.IsRight)
        {
            tool.piece.GoHome().Forget();
            Paint(tool, i).Forget();
        }
        else
        {
            if (i >= 0)
                Remember(tool, i);
            Fail(tool.look, i >= 0 ? i : null);
        }
    }

    /// <summary>For the reason that is told. Of all the numbers that a crayon paints none was meant, so the child hears which one the thing has.</summary>
    private void Remember(PaintTool tool, int thing)
    {
        if (!tool.HasOneNumber)
            Interact!.Choose(numbers[thing]);
        else if (Things[thing].Find<Formula>() is null)
            Interact!.Choose(tool.startNumber, numbers[thing]);
        else
            Interact!.Choose(tool.piece, Things[thing].GetOrAdd<DropPlace>());
    }

    private void Fail(Node shaken, int? thing)
    {
        _untried = null;
        PlayWrong(thing);
        shaken.SayNo();
        MissAndReply(thing is not { } i ? Missed : IsPainted(i) ? Painted : "").Forget();
    }

    private async Task Paint(PaintTool tool, int i)
    {
        Interact!.CanInteract = false;
        _untried = null;
        Hit();
        if (tool.Node.Get<BrushInHand>() is { } held)
            held.PutAway();
        else
            tool.look.IsSwitchedOn = false;
        if (IsUsedUp)
            tool.Pick(false);
        var brush = Node.Picture(tool.brush, default, 260, order: 200).Node;
        brush.Position = Things[i].Position + new Vector3(90, 110, 0);
        if (NamesFirst)
            await Name(i);
        PlayBrush();
        brush.MoveBy(new(-130, -70), 0.28f).BackAndForth((int)(PaintSeconds / 0.28f));
        var isLast = Enumerable.Range(0, numbers.Length).All(other => other == i || IsPainted(other));
        // The next thing can be painted as soon as this one is: that cuts off what is said.
        Func<Task> name = NamesFirst ? () => Comment(i) : () => Name(i);
        var named = isLast ? name() : GoOn(name, PaintSeconds);
        if (BrushSeconds > 0)
        {
            await Pause(BrushSeconds);
            brush.IsSwitchedOn = false;
        }
        Paint(i, tool.color);
        await Pause(PaintSeconds - BrushSeconds);
        brush.Destroy();
        tool.look.IsSwitchedOn = true;
        tool.Node.IsSwitchedOn = !IsUsedUp;
        OnBack(tool);
        await named;
        if (isLast)
            await Finish();
    }
}
