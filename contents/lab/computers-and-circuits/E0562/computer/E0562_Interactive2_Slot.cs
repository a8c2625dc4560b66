namespace Tovana.Contents.Exp.E0562;

/// <summary>A place on the mainboard, and the part that belongs there.</summary>
public sealed class E0562_Interactive2_Slot : Component
{
    private const float Swelling = 1.08f, SwellSeconds = 1;
    private const int Swellings = 1000;

    public DropPlace place = null!;
    public LoosePiece part = null!;
    public SkeletonRenderer figure = null!;

    /// <summary>A bright edge around the place.</summary>
    public Node light = null!;

    /// <summary>The keys of what asks for the part, what is said when it is in, and what tells that its turn comes later.</summary>
    public string request = "", praise = "", name = "";

    public void Shine(bool isAsked)
    {
        light.IsSwitchedOn = isAsked;
        if (isAsked)
            light.Pulse(Swelling, SwellSeconds, Swellings);
    }
}
