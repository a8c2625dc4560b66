namespace Tovana.Common.Script.Manager;

/// <summary>What a line is said for. That decides which answer of the child ends it.</summary>
public enum Purpose
{
    /// <summary>A story, a name, a number: it is heard to its end, whatever is answered meanwhile.</summary>
    Remark,

    /// <summary>A remark that was being said already when the child took or touched something: a mistake ends it, since one has to hear why that was wrong.</summary>
    RemarkBefore,

    /// <summary>Asks for something. It ends with the answer, and is true of a mistake, too, where the child's turn goes on with another task.</summary>
    Task,

    /// <summary>Asks once more, or tells why an answer was wrong: whoever answers anew needs it no more.</summary>
    Reminder,

    /// <summary>Tells something of an answer, or encourages: the next one ends it, unless it was said only with that.</summary>
    Comment,

    /// <summary>Told of an answer until the next one came.</summary>
    Outdated,
}
