namespace Tovana.Contents.Math.MO526.Scripts;

/// <summary>A washing line for all cards that make its number.</summary>
public sealed class MO526_Line : DropPlace
{
    public int number;
    public Node sign = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Takes = card => card is MO526_MoveSlot { Sum: var sum } && sum == number;
    }
}
