namespace Tovana.Contents.Math.MM648.Scripts;

/// <summary>A bottle is poured into a large glass. The child reads how much that is, and types it.</summary>
public sealed class MM648_Stage3 : NumberStage
{
    private const int Litre = 1000;

    /// <summary>The glass comes nearer when it is to be read.</summary>
    private const float SizeAtFirst = 0.9f, HigherAtFirst = 43, NearSeconds = 0.5f;

    /// <summary>One of them is drawn by lot.</summary>
    public MM648_MeasurementObject[] measurementObjects = [];

    public MeasuringGlass cup = null!;
    public LevelLine displayLine = null!;
    public ParticleSystem correctParticle = null!;

    /// <summary>Says in litres and millilitres what the child types, where it may be a litre or more.</summary>
    public TextRenderer? literUI;

    /// <summary>The key of what is said while the bottle is poured out.</summary>
    public string opening = "";

    private MM648_MeasurementObject _bottle = null!;

    protected override async Task Run()
    {
        _bottle = measurementObjects.ExShuffle().First();
        answerNum = _bottle.amount;
        _bottle.Node.IsSwitchedOn = true;
        input.inputField.Changed += ShowLitres;
        await Pause(1);
        var said = Say(opening);
        await cup.Take(_bottle.dragObject, answerNum, MM648_SoundKey.mm648_liquid, Visit);
        _bottle.Node.ExFadeActive(false, 0.4f);
        cup.Node.MoveBy(new(0, -HigherAtFirst), NearSeconds);
        await cup.Node.ScaleTo(1, NearSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MM648_SoundKey.mm646_dot_line);
        var level = cup.LevelOf(answerNum).AsVector2();
        await displayLine.DrawIn(cup, answerNum, 0.6f, Visit);
        await said;
        BeginTask(task);
        await ShowKeypad();
        await ReadNumber();
        SoundLoader.PlaySfxFromKey(MM648_SoundKey.mm646_right_touch);
        cup.Scale!.Glow(answerNum);
        var beside = level + new Vector2((cup.Look.Width / 2) + 250, 0);
        displayLine.Tell($"{answerNum} ml", beside, size: 1.6f);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM648_SoundKey.mm648_right_particle2);
        correctParticle.PlayOnce(new(level, 0));
        if (answerNum > Litre)
        {
            await Say(MM648_SoundKey.Millilitres.Of(answerNum));
            displayLine.Tell(Measures.Volume(answerNum), beside, size: 1.6f);
        }
        await Say(_bottle.line);
        await Pause(0.6f);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        (cup.Node.LocalPosition, cup.Node.LocalScale) = (cup.Node.LocalPosition + new Vector3(0, HigherAtFirst, 0), new(SizeAtFirst, SizeAtFirst, 1));
        foreach (var bottle in measurementObjects)
            bottle.Node.IsSwitchedOn = false;
    }

    private void ShowLitres()
    {
        if (literUI is null)
            return;
        var typed = input.inputField.EnteredValue ?? 0;
        literUI.Text = $"{(typed < Litre ? "?" : typed / Litre)} L  {(typed % Litre > 0 ? typed % Litre : typed >= Litre ? "000" : "?")} ml";
    }
}
