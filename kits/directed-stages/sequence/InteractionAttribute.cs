namespace Tovana.Modules.Common.Trovik;

/// <summary>How the child answers in a directed stage.</summary>
[Flags]
public enum InteractionAttribute
{
    /// <summary>Tapped items are judged.</summary>
    Touch = 1,
    Drag = 2,
    TouchDrag = Touch | Drag,
}
