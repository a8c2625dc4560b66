namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something that the child talks to. While it listens a touch makes no sound there, which would be heard as well.</summary>
public interface IHearsChild
{
    bool IsHearing { get; }
}
