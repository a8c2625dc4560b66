namespace Tovana.Contents.Math.MN644.Scripts;

/// <summary>The place of the tens or of the ones: one digit belongs there, written with the finger or chosen on keys.</summary>
public sealed class MN644_Place : Component
{
    public HandWrite_Write write = null!;
    public HandWrite_Keypad keys = null!;

    private bool _isKeypad;

    public char Answer { get; private set; }

    public bool IsSolved { get; private set; }

    /// <summary>Whether the child has given a digit that isn't judged yet.</summary>
    public bool IsGiven => _isKeypad ? keys.Entered.Length > 0 : write.IsWrite;

    /// <summary>What the child has given, or nothing where it can't be read.</summary>
    public string Given => _isKeypad ? keys.Entered : write.Read(isSign: false);

    /// <summary>The key of why this is no number, though the child has written it here; null when it is one.</summary>
    public string? WhyNoNumber(string given) => _isKeypad || !IsGiven ? null : write.WhyNoNumber(given, $"{Answer}", mostOnes: 1);

    public void Ask(char answer)
    {
        (Answer, IsSolved) = (answer, false);
        keys.Init($"{answer}");
        Clear();
    }

    public void SetInputType(bool isKeypad)
    {
        _isKeypad = isKeypad;
        Clear();
        keys.Node.IsSwitchedOn = isKeypad && !IsSolved;
        write.Node.IsSwitchedOn = !keys.Node.IsSwitchedOn;
    }

    public void Clear()
    {
        write.Clear();
        keys.DoPriviewNumberClear();
        foreach (var key in keys.keys.Values)
            key.IsSwitchedOn = true;
    }

    /// <summary>Takes a key, which is gone until it has been judged.</summary>
    public void Enter(char digit)
    {
        keys.SetNumberGuide("");
        keys.DoClick(digit);
        keys.KeyOf(digit).IsSwitchedOn = false;
    }

    /// <summary>Shows the answer; from now on nothing can be written here.</summary>
    public void Solve()
    {
        IsSolved = true;
        SetInputType(_isKeypad);
        write.paint.TakesPaint = false;
        write.Show($"{Answer}", isGuide: false);
    }

    /// <summary>Shows how the digit is written, or which key it is.</summary>
    public void Guide()
    {
        if (_isKeypad)
            keys.SetNumberGuide($"{Answer}");
        else
            write.Show($"{Answer}", isGuide: true);
    }
}
