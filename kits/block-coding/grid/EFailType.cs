namespace Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;

/// <summary>What was wrong with a script.</summary>
public enum EFailType
{
    None,
    /// <summary>It did its action twice for the same thing.</summary>
    DoubleAction,
    /// <summary>It went on without doing its action.</summary>
    PassedEventObject,
    /// <summary>Something is left that it can't reach any more.</summary>
    HasUnmetEventObject,
    /// <summary>It did its action where there was nothing.</summary>
    HaveNoEventObjectInFront,
    /// <summary>It left the way.</summary>
    OutOfTheWay,
}
