namespace Tovana.Contents.Math.MN451;

/// <summary>One digit to paint with fruits of four colours.</summary>
public sealed class MN451_Stage : CustomShareDataStage<MN451_ShareData>
{
    private const float FruitSize = 120, SecondsToAdvice = 1;

    /// <summary>Which of the digits of this play it is.</summary>
    public int turn;

    /// <summary>The fruits to choose from.</summary>
    public MN451_Fruit[] fruits = [];

    /// <summary>Lies around the chosen one.</summary>
    public Node frame = null!;

    private static readonly string[] s_tasks = [MN451_SoundKey.kr_mn451_na_01_a, MN451_SoundKey.kr_mm414_na_02_b, MN451_SoundKey.AnyFruit, MN451_SoundKey.LastNumber];

    private static readonly string[] s_praise =
    [
        MN451_SoundKey.kr_m_na_66_04, MN451_SoundKey.kr_m_na_11_02, MN451_SoundKey.kr_m_na_12_02, MN451_SoundKey.kr_m_na_13_02, MN451_SoundKey.kr_m_na_14_02,
        MN451_SoundKey.kr_m_na_15_02, MN451_SoundKey.kr_m_na_16_02, MN451_SoundKey.kr_m_na_17_02, MN451_SoundKey.kr_m_na_18_02, MN451_SoundKey.kr_m_na_19_02,
    ];

    private readonly HashSet<Picture> _used = [];
    private PaintedDigit _paper = null!;
    private MN451_Fruit _fruit = null!;
    private double _quietUntil;
    private double? _begun;
    private bool _isAdvised;
    private int _selected;

    private int Number => customShareData.stageNumber[turn];

    private string Praise => s_praise[Number];

    /// <summary>Whoever paints already has chosen a fruit. Only the last number asks for another one, too.</summary>
    protected override bool IsBegun => _used.Count > (s_tasks[turn] == MN451_SoundKey.LastNumber ? 1 : 0);

    /// <summary>The view was still on its way over the market.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        var camera = Game.Screen.MainCamera!;
        (camera.Node.Position, camera.Size) = (new(0, 0, camera.Node.Position.Z), Screen.Height / 2);
    }

    protected override void OnCreate()
    {
        _fruit = fruits[0];
        _paper = PaintedDigit.Add(Node, Number, new(130, -30), _fruit.Picture, order: 20, apart: FruitSize * 0.62f);
        _paper.BrushSize = FruitSize;
        _paper.Painted += Stamp;
        _paper.Missed += ShowLines;
        _paper.Finished += () => Finish().Forget();
        _paper.Node.IsSwitchedOn = false;
        foreach (var fruit in fruits)
        {
            fruit.Node.LocalScale = SizeOf(fruit);
            WhenTapped(fruit.Node, () => Choose(fruit));
            _paper.PaintWith(fruit.Node, () => Choose(fruit));
        }
    }

    /// <summary>The chosen one is larger.</summary>
    private Vector3 SizeOf(MN451_Fruit fruit) => new(new Vector2(fruit == _fruit ? 1 : 0.7f), 1);

    protected override async Task Run()
    {
        await Pause(1);
        _paper.Node.PopUp(1, from: 0.7f).Ease(Ease.OutElastic);
        await Pause(MathF.Max(1, SpokenNumber.Say(Number)));
        GiveTask(s_tasks[turn]);
    }

    /// <summary>First that one chooses a fruit, then how the digit is painted.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        if (HandGuideUtils.Click(shareData?.HandGuide, Game.Random.Pick(fruits).Node.Position) is { } hand)
            await hand.SequenceToUniTask(token);
        await base.ShowWay(token);
    }

    private void Choose(MN451_Fruit fruit)
    {
        if (fruit != _fruit)
            SoundLoader.PlaySfxFromKey(_selected++ % 2 == 0 ? MN451_SoundKey.mn451_fruitselect_05 : MN451_SoundKey.mn451_fruitselect_06);
        (_fruit, _paper.Brush) = (fruit, fruit.Picture);
        frame.LocalPosition = fruit.Node.LocalPosition;
        foreach (var other in fruits)
            other.Node.ScaleTo(SizeOf(other), 0.25f);
    }

    private void Stamp(Vector3 finger)
    {
        _used.Add(_paper.Brush);
        Advise();
        if (Game.Clock.Time < _quietUntil)
            return;
        _quietUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(_fruit.Sound);
        _fruit.Juice.PlayOnce(finger);
    }

    /// <summary>Whoever paints a second number with one fruit only hears that there are others.</summary>
    private void Advise()
    {
        _begun ??= Game.Clock.Time;
        if (turn == 0 || _isAdvised || Game.Clock.Time < _begun + SecondsToAdvice)
            return;
        _isAdvised = true;
        if (_used.Count == 1 && customShareData.LastFruits <= 1)
            SoundLoader.PlayFromKeyIfNonePlaying(MN451_SoundKey.OtherFruit);
    }

    private void ShowLines()
    {
        SoundLoader.PlayFromKeyIfNonePlaying(MN451_SoundKey.BetweenLines);
        ShowStep();
    }

    private async Task Finish()
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(MN451_SoundKey.mn451_lettercomplete_03);
        shareData?.HandGuide?.Stop();
        // The hand isn't part of the picture.
        await Pause(0.3f);
        customShareData.Keep(_used.Count);
        _paper.Node.Pulse(1.1f, 0.8f, 2);
        await Say(Praise);
        CompleteStage();
    }
}
