namespace Tovana.Contents.Math.MN421;

/// <summary>One digit to paint.</summary>
public sealed class MN421_Stage : CustomShareDataStage<MN421_ShareData>
{
    private const float SecondsToCount = 0.25f;

    /// <summary>Which of the digits of this play it is.</summary>
    public int turn;
    public Node page = null!;
    public Picture brush = null!;

    /// <summary>As many things as the digit says, beside it.</summary>
    public Picture thing = null!;

    private PaintedDigit _paper = null!;
    private bool _isScribbling, _hasBegun;

    private int Number => customShareData.stageNumber[turn];

    protected override bool RingsAtEnd => true;

    protected override Task Run()
    {
        _paper = PaintedDigit.Add(page, Number, new(-60, -30), brush, order: 20);
        (_paper.PaintsAtTouch, _paper.Enough) = (true, 0.92f);
        _paper.Painted += _ => Scribble().Forget();
        _paper.Missed += ShowLines;
        _paper.Finished += () => Finish().Forget();
        SoundLoader.PlaySfxFromKey(Game.Random.Pick([MN421_SoundKey.mn421_numberchange_a, MN421_SoundKey.mn421_numberchange_b]));
        GiveTask(MN421_SoundKey.kr_mn421_na.Of(Number + 8));
        return Task.CompletedTask;
    }

    /// <summary>Whoever has begun only has to go on.</summary>
    protected override Task RepeatTask(CancellationToken token) => _hasBegun ? Remind(MN421_SoundKey.StillEmpty, token) : base.RepeatTask(token);

    /// <summary>From its first stroke on the pencil is heard until the finger is lifted.</summary>
    private async Task Scribble()
    {
        if (_isScribbling)
            return;
        _isScribbling = _hasBegun = true;
        await Wait.While(() => _paper.IsPainting && !_paper.IsFinished, Visit).Heard(customShareData.pencils[turn]);
        _isScribbling = false;
    }

    private void ShowLines()
    {
        SoundLoader.PlayFromKeyIfNonePlaying(MN421_SoundKey.BetweenLines);
        ShowStep();
    }

    private async Task Finish()
    {
        Interact!.CanInteract = false;
        Hit();
        _paper.Node.MoveBy(new(-230, 0), 0.25f).Ease(Ease.OutQuad);
        await Pause(0.1f);
        SoundLoader.PlaySfxFromKey(Game.Random.Pick([MN421_SoundKey.mn421_numpad_a, MN421_SoundKey.mn421_numpad_b]));
        var things = Arrange.Rows(Number, System.Math.Min(3, System.Math.Max(1, Number)), new(140, 150)).Select(at => page.Picture(thing, at + new Vector2(330, -20), 130, order: 30).Node).ToArray();
        foreach (var one in things)
            one.PopUp();
        await Pause(0.3f);
        await Explain(Number == 0 ? MN421_SoundKey.kr_mn418_na_04 : MN421_SoundKey.kr_mn621_na[Number - 1], [_paper.Node, .. things]);
        // Whoever likes to count them has time for that.
        await Pause(Number * SecondsToCount);
        await CompleteStage(MN421_SoundKey.mn401_02_stageclear);
    }
}
