namespace Tovana.Modules.Common.Fennik;

/// <summary>Something to tap that knows which one it is.</summary>
public class FennikClickAbleObject : ClickableObject
{
    public int index;
}
