/*
 * Asks for a number, reads the pad on request and compares the two. A right answer goes through
 * Ask, which clears the pad and draws the next number; a wrong one leaves both as they are.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT404Stage : ToolStage
{
    private const int Largest = 50;

    private HandWrite_Write _pad = null!;
    private int _number;

    protected override Task Run()
    {
        _pad = Node.Pad(new(0, 10), new(900, 560), Colors.Blue);
        Button("read", Read);
        Button("clear", _pad.Clear);
        Button("another number", () => Ask(""));
        Ask("");
        OpenTurn();
        return Task.CompletedTask;
    }

    private void Ask(string before)
    {
        _pad.Clear();
        _number = Game.Random.Range(1, Largest + 1);
        Text = $"{before}Write {_number}.";
    }

    private void Read()
    {
        var read = _pad.Read(isSign: false);
        // Compared as text, so "07" is not taken for 7.
        if (read == $"{_number}")
            Ask($"Yes, that is {read}. ");
        else
            Text = read.Length > 0 ? $"That is read as {read}, and not as {_number}." : "Nothing can be read there.";
    }
}
