namespace Tovana.Contents.Math.MN444;

/// <summary>Fruit after fruit is eaten, until nothing is left: that is zero.</summary>
public sealed class MN444_Stage : StageBase
{
    public SkeletonRenderer character = null!;
    public DropPlace characterArea = null!;
    public LoosePiece[] fruits = [];
    public Node dish = null!;

    /// <summary>How many are left.</summary>
    public TextRenderer topNumber = null!;
    /// <summary>The keys of the task, and of what the friend calls when food goes astray.</summary>
    public string task = "", here = "";

    private int _left;

    protected override bool CountsSlips => true;
    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        _left = fruits.Length;
        foreach (var fruit in fruits)
        {
            fruit.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN444_SoundKey.mo523_03_dragtouch);
            fruit.Dropped += Judge;
        }
        // Some give away all at once, or the number.
        StaysHere(dish);
        StaysHere(topNumber.Node.Parent!);
        if (IsFirstStage)
            await Pause(1);
        GiveTask(task);
    }

    /// <summary>What is left swells, and the hand shows the way.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        new ScaleGuide([.. fruits.Where(static fruit => fruit.IsLoose).Select(static fruit => fruit.Node)], 1.1f).Start(token).Forget();
        return base.ShowWay(token);
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MN444_SoundKey.mo523_02_back_02_01);
            Act("wrong");
            if (Miss())
                ShowNextMove(Visit).Forget();
            else
                SoundLoader.PlayFromKey(here);
            return;
        }
        Hit();
        Interact!.CanInteract = false;
        Eat(drop.Piece).Forget();
    }

    private async Task Eat(LoosePiece fruit)
    {
        SoundLoader.PlaySfxFromKey(MN444_SoundKey.eat);
        Act("eat");
        fruit.Node.ScaleTo(0, 0.5f).Ease(Ease.InBack);
        await Pause(0.5f);
        await Pause(MathF.Max(0.5f, character.Call(Cry.Yummy)));
        fruit.Node.IsSwitchedOn = false;
        _left--;
        await Say(_left switch { 2 => MN444_SoundKey.kr_m_fema_16_02_02, 1 => MN444_SoundKey.kr_m_fema_18_04_03, _ => MN444_SoundKey.kr_m_fema_20_06_05 });
        SoundLoader.PlaySfxFromKey(MN444_SoundKey.mn444_05_number);
        topNumber.Text = $"{_left}";
        PopNumber();
        await Pause(0.5f);
        Act("correct");
        await Pause(MathF.Max(1.3f, character.Call(Cry.Joy)));
        SoundLoader.PlayFromKey(_left switch { 2 => MN444_SoundKey.kr_m_na_12_01_02, 1 => MN444_SoundKey.kr_m_na_11_01_02, _ => MN444_SoundKey.kr_m_fema_21_07_01 });
        if (_left == 0)
        {
            await Zero();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN444_SoundKey.MN412_joy_flower_3);
        foreach (var other in fruits.Where(static other => other.Place is null))
            other.Node.PopUp(1.5f, from: 0.7f).Ease(Ease.OutElastic);
        await Pause(1);
        ReopenTurn();
    }

    private async Task Zero()
    {
        SoundLoader.PlaySfxFromKey(MN444_SoundKey.mn444_11_zero);
        dish.Pulse(1.1f, 1, 2);
        await Pause(2);
        var board = topNumber.Node.Parent!;
        board.MoveTo(new Vector3(-330, 60, 0), 1);
        board.ScaleTo(2, 1);
        await Pause(1);
        SoundLoader.PlayFromKey(MN444_SoundKey.kr_m_fema_22_08_02);
        for (var i = 0; i < 2; i++)
        {
            PopNumber();
            await Pause(1.5f);
        }
        character.State.Set(0, "clear", loop: true);
        await CompleteStage(MN444_SoundKey.mn444_06_clear);
    }

    private void PopNumber() => topNumber.Node.PopUp(1, from: 0.7f).Ease(Ease.OutElastic);

    private void Act(string animation) => character.State.PlayOnce(animation);
}
