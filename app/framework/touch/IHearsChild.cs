namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something that the child talks to. While it listens a touch makes no sound there, which would be heard as well.</summary>
public interface IHearsChild
{
    /// <summary>Whether it listens now.</summary>
    bool IsHearing { get; }
}
