namespace Tovana.Common.Script.Manager.Popup;

/// <summary>The lectures that a child likes. Without such a service there are no hearts to press.</summary>
public interface IFavourites
{
    bool IsLiked(string courseCode);

    Task SetLiked(string courseCode, bool isLiked);
}
